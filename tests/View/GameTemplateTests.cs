using Lumo.Platform.Art;
using Lumo.Platform.Scenes;
using Lumo.Platform.Sounds;
using Lumo.Platform.Templates;
using Lumo.View.Show;

namespace Lumo.View.Tests;

public sealed class GameTemplateTests : IDisposable
{
    private readonly ArtLibrary art;
    private readonly ContentLibrary content;

    public GameTemplateTests()
    {
        var top = new DirectoryInfo(AppContext.BaseDirectory);
        while (!Directory.Exists(Path.Combine(top.FullName, "content")))
            top = top.Parent!;
        var folder = Path.Combine(top.FullName, "content/lumo");
        art = ArtLibrary.Load(new(Path.Combine(folder, "art")), 0.1f, null);
        content = new(folder, art, new AudioLibrary(folder, AudioLibrary.DefaultCache));
        content.Readers.AddClasses(typeof(Battle).Assembly);
        content.Readers.AddClasses(typeof(Managers.MainManager).Assembly);
    }

    public void Dispose() => art.Dispose();

    [Fact]
    public void EveryTemplateOfTheGameReadsWithoutMistakes() => Assert.Equal([], content.Check().Select(m => m.ToString()));

    [Fact]
    public void TheBattlePlaysItself()
    {
        var errors = new List<string>();
        Log.Written += Note;
        var tree = new SceneTree();
        var battle = tree.AddRoot(content.Templates.Create("scenes/battle"));
        var fallen = 0;
        for (var i = 0; i < 60 * 40; i++)
        {
            tree.Update(1 / 60f);
            fallen += battle.GetAllInChildren<Walker>().Count(w => !w.IsUp);
        }
        Log.Written -= Note;
        Assert.Equal([], errors);
        Assert.True(fallen > 0);

        void Note(LogType type, string message, Exception? exception)
        {
            if (type != LogType.Information)
                errors.Add(message);
        }
    }
}
