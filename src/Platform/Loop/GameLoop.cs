using Lumo.Platform.Graphics;
using Lumo.Platform.Input;
using Lumo.Platform.Pointers;
using Lumo.Platform.Rendering;
using Lumo.Platform.Scenes;
using Lumo.Platform.Sounds;
using Lumo.Platform.Windows;

namespace Lumo.Platform.Loop;

/// <summary>
/// The game's beat. In each frame the player's input is taken, the scenes move on, and what they show is drawn. Tests and
/// pictures step it by hand, without a window.
/// </summary>
public sealed class GameLoop(SceneTree tree, InputState input)
{
    private const float HIDDEN_RATE = 20;
    private const float RENEWAL_RATE = 1;

    public SceneTree Tree { get; } = tree;
    public InputState Input { get; } = input;

    /// <summary>The player left, or the game ended itself.</summary>
    public bool IsOver { get; private set; }

    /// <summary>Most frames a second while the screen does not set the pace; 0 or less for as many as the screen shows.</summary>
    public int FrameRateLimit { get; set; }

    /// <summary>Asked when the player wants to leave; false keeps the game open.</summary>
    public Func<bool>? Quitting { get; set; }

    /// <summary>Before each frame in a window: its size, and the seconds since the last.</summary>
    public event Action<Vector2Int, float>? FrameBegins;

    /// <summary>Ends the game after this frame, without asking.</summary>
    public void Quit() => IsOver = true;

    /// <summary>One frame, so many seconds after the last.</summary>
    public void Step(float seconds)
    {
        Input.NextFrame();
        using (Tree.MainThread.Enter())
            Tree.Share<PointerSystem>().Update(Input, seconds);
        Tree.Update(seconds);
        if (!Input.IsQuitting)
            return;
        Input.CancelQuit();
        IsOver |= Quitting?.Invoke() ?? true;
    }

    /// <summary>Runs the game in its window until the player leaves.</summary>
    public void Run(GameWindow window, SceneRenderer renderer, AudioOutput sound)
    {
        using var _ = Tree.MainThread.Enter();
        var pacer = new FramePacer();
        var device = renderer.Context.Device;
        window.SoundCardsChanged += sound.ChangeCards;
        while (!IsOver)
        {
            var seconds = pacer.Measure();
            window.Pump();
            Camera.ScreenSize = window.Size;
            FrameBegins?.Invoke(window.Size, seconds);
            Step(seconds);
            sound.Update(seconds);
            if (window.IsHidden)
            {
                pacer.Wait(HIDDEN_RATE, Tree.MainThread);
                continue;
            }
            renderer.Draw(Tree.Roots);
            if (!device.Present())
                AwaitCard(device, window, pacer);
            var refresh = Math.Max(30, window.DisplayMode.RefreshRate);
            // Some drivers promise to wait for the screen and do not: then this keeps the loop from spinning.
            pacer.Wait(window.VerticalSync ? refresh * 2 : FrameRateLimit > 0 ? FrameRateLimit : refresh, Tree.MainThread);
        }
    }

    /// <summary>Nothing can be seen: the game stands still until there is a graphics card again, or the player leaves.</summary>
    private void AwaitCard(GraphicsDevice device, GameWindow window, FramePacer pacer)
    {
        while (!device.TryRenew())
        {
            pacer.Wait(RENEWAL_RATE);
            window.Pump();
            Input.NextFrame();
            // There is nobody to ask on a black screen.
            if (!Input.IsQuitting)
                continue;
            Quit();
            return;
        }
    }

    /// <summary>Draws once more what is seen now, into a picture.</summary>
    public Picture Photograph(SceneRenderer renderer)
    {
        renderer.Draw(Tree.Roots);
        return renderer.Context.Device.Read();
    }
}
