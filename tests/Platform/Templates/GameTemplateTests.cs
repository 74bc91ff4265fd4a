using Lumo.Platform.Art;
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
        Assert.Equal([], new ContentLibrary(content, art, sounds).Check().Select(m => m.ToString()));
    }
}
