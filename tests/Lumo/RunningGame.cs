using Lumo.Platform.Scenes;
using Lumo.Platform.Sounds;

namespace Lumo.Tests;

/// <summary>A small game with its managers in a running scene. There can be one at a time.</summary>
internal sealed class RunningGame : IDisposable
{
    private static readonly SemaphoreSlim oneAtATime = new(1);
    private readonly TemporaryFolder folder = new();

    public RunningGame(params (string Path, string Text)[] files)
    {
        oneAtATime.Wait();
        foreach (var (path, text) in files)
        {
            Directory.CreateDirectory(Path.GetDirectoryName(folder.File(path))!);
            File.WriteAllText(folder.File(path), text);
        }
        Directory.CreateDirectory(folder.File("metas"));
        var catalogue = new ContentCatalogue(new MetaDocuments(folder.File("metas")), new AudioClips(new AudioLibrary(folder.Path, null), "sounds", "musics"));
        Main = Tree.AddRoot("Main").Add(new MainManager(catalogue, folder.File("player")));
        Main.ModManager.LoadModInfos(Main.Game).GetAwaiter().GetResult();
        Main.ResourceManager.Init().GetAwaiter().GetResult();
    }

    public SceneTree Tree { get; } = new();
    public MainManager Main { get; }

    public void Dispose()
    {
        Main.Object.DestroyNow();
        folder.Dispose();
        oneAtATime.Release();
    }
}
