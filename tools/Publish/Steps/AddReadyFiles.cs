using Lumo.Platform.Art;
using Lumo.Platform.Sounds;

namespace Lumo.Publish.Steps;

/// <summary>Draws and works out what the game would on its first start, so that nobody has to wait for that.</summary>
[BuilderStep(6)]
internal sealed class AddReadyFiles(Publication game) : IBuilderStep
{
    private const string CONTENT = "content/lumo";

    // They are the same for every system.
    private static string? made;

    public void Execute()
    {
        var folder = Path.Combine(game.ResourceFolder, "ready");
        if (made is not null)
            Folders.Copy(made, folder);
        else
        {
            Draw(Path.Combine(folder, "art"));
            WorkOut(Path.Combine(folder, "sound"));
        }
        made = folder;
    }

    private void Draw(string folder)
    {
        var drawings = new ArtSource($"{CONTENT}/art");
        foreach (var scale in game.IsQuick ? Sharpener.Scales.Take(1) : Sharpener.Scales)
        {
            using var pictures = ArtLibrary.Load(drawings, scale, folder, grid: Sharpener.Scales[0]);
            pictures.PrepareAsync().Wait();
        }
    }

    // All music would be larger than the whole game. A piece is worked out when a battle first plays it.
    private static void WorkOut(string folder)
    {
        var sounds = new AudioLibrary(CONTENT, folder);
        var ready = sounds.Names().Where(name => name.StartsWith("sounds/", StringComparison.Ordinal)).Prepend("musics/mainmenu/main");
        Parallel.ForEach(ready, name => sounds.Find(name));
    }
}
