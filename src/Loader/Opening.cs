using Lumo.Platform.Art;
using Lumo.Platform.Graphics;
using Lumo.Platform.Scenes;
using Lumo.Platform.Sounds;

namespace Lumo.Loader;

/// <summary>Keeps the window alive while pictures and sounds are made ready, then lets the first scene begin.</summary>
internal sealed class Opening(string content, Task<ArtLibrary> art, GraphicsDevice device) : Component
{
    private readonly AudioLibrary sounds = new(content, AudioLibrary.DefaultCache);
    private Task? listening;

    /// <summary>When both are there.</summary>
    public event Action<ArtLibrary, AudioLibrary>? Ready;

    protected override void OnStart() => listening = sounds.PrepareAsync();

    protected override void OnFrame(float deltaTime)
    {
        if (!art.IsCompleted || listening is not { IsCompleted: true })
            return;
        Enabled = false;
        listening.GetAwaiter().GetResult();
        var pictures = art.GetAwaiter().GetResult();
        pictures.Upload(device);
        Ready?.Invoke(pictures, sounds);
    }
}
