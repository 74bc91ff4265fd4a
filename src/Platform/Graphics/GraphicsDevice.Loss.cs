using Silk.NET.OpenGL;

namespace Lumo.Platform.Graphics;

// A card can go while the game runs: its driver hangs or is replaced, or the computer wakes up without it. Everything on it is
// gone then, and drawing does nothing until there is a new context.
public sealed partial class GraphicsDevice
{
    private bool tellsResets;
    private bool isMissed;

    /// <summary>
    /// The card was lost and is there again. Textures and targets have made themselves anew, but are empty, unless they keep their
    /// picture: whoever filled them does so once more.
    /// </summary>
    public event Action? Renewed;

    private bool WasReset => tellsResets && Gl.GetGraphicsResetStatus() != GLEnum.NoError;

    /// <summary>Brings back all that was lost with the card, for the next frame; false while there is none to draw with.</summary>
    public bool TryRenew()
    {
        try
        {
            context.Renew();
            Begin();
            Renewed?.Invoke();
        }
        catch (GraphicsException e)
        {
            if (!isMissed)
                Log.LogError($"The graphics card is gone. The game stands still until there is one again. {e.Message}");
            isMissed = true;
            return false;
        }
        isMissed = false;
        Log.LogWarning($"The graphics card was lost: everything was handed to it anew ({Name})");
        return true;
    }
}
