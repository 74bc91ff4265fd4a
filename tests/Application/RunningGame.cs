using Lumo.Platform.Art;
using Lumo.Platform.Input;
using Lumo.Platform.Loop;
using Lumo.Platform.Scenes;
using Lumo.Platform.Sounds;
using Lumo.Platform.Templates;

namespace Lumo.Application.Tests;

/// <summary>The whole game without a window, started once for all tests.</summary>
public sealed class RunningGame : IDisposable
{
    private readonly ArtLibrary art;
    private readonly HashSet<string> faults = [];

    public RunningGame()
    {
        Log.Written += Note;
        var top = new DirectoryInfo(AppContext.BaseDirectory);
        while (!Directory.Exists(Path.Combine(top.FullName, "content")))
            top = top.Parent!;
        var folder = Path.Combine(top.FullName, "content/lumo");
        var drawings = new ArtSource(Path.Combine(folder, "art"));
        art = ArtLibrary.Load(drawings, 0.1f, null);
        var content = new ContentLibrary(folder, art, new AudioLibrary(folder, AudioLibrary.DefaultCache));
        content.Readers.AddClasses(typeof(View.Levels.LevelUI).Assembly);
        content.Readers.AddClasses(typeof(MainManager).Assembly);
        var loop = new GameLoop(new SceneTree(), new InputState());
        Session = LevelSession.Start(loop, drawings, art, folder, new GameProgram { Loop = loop, Content = content, Disk = Disk });
        // Or the main menu would ask for it, in whichever test comes there first.
        var saves = Session.Main.SaveManager;
        Session.Do(() => saves.SetUserName(saves.GetCurrentUserIndex(), "Ann"));
    }

    public LevelSession Session { get; }

    /// <summary>Fails as long as a test wants it to.</summary>
    public FullDisk Disk { get; } = new();

    public void Dispose()
    {
        Log.Written -= Note;
        art.Dispose();
        Assert.Equal([], faults);
    }

    // The game goes on without a component that fails, and so would every test.
    private void Note(LogType type, string message, Exception? exception)
    {
        if (type != LogType.Error || !message.Contains(" on \"", StringComparison.Ordinal))
            return;
        lock (faults)
            faults.Add(message);
    }
}

[CollectionDefinition(nameof(RunningGame))]
public sealed class RunningGameCollection : ICollectionFixture<RunningGame>;
