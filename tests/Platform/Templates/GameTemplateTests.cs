using Lumo.Platform.Art;
using Lumo.Platform.Scenes;
using Lumo.Platform.Sounds;
using Lumo.Platform.Templates;

namespace Lumo.Platform.Tests.Templates;

public class GameTemplateTests
{
    [Fact]
    public void EveryTemplateOfTheGameReadsWithoutMistakes()
    {
        var top = new DirectoryInfo(AppContext.BaseDirectory);
        while (!Directory.Exists(Path.Combine(top.FullName, "content")))
            top = top.Parent!;
        var content = Path.Combine(top.FullName, "content/lumo");
        using var art = ArtLibrary.Load(new(Path.Combine(content, "art")), 0.1f, null);
        var sounds = new AudioLibrary(content, AudioLibrary.DefaultCache);
        var readers = new ContentReaders();
        readers.AddContent(art.Find, art.StandIn);
        readers.AddContent<AudioClip>(sounds.Find);
        var templates = new TemplateLibrary(new(Path.Combine(content, "templates")), readers).AddComponents(typeof(Component).Assembly);
        foreach (var name in templates.Names)
            templates.Find(name);
        Assert.Equal([], templates.Mistakes.Select(m => m.ToString()));
    }
}
