using Lumo.Platform.Art;
using Lumo.Platform.Sounds;

namespace Lumo.Tests.Resources;

public sealed class AssetTests : IDisposable
{
    private readonly TemporaryFolder folder = new();

    public void Dispose() => folder.Dispose();

    [Fact]
    public async Task Sounds_come_before_or_behind_the_title_screen_and_drawings_by_name_and_number()
    {
        const string SOUND = "<sound><tone pitch=\"440\" volume=\"0.5 0.04:0\"/></sound>";
        Write("sounds/click.xml", SOUND);
        Write("sounds/shot.xml", SOUND);
        Write("art/style.xml", File.ReadAllText(Path.Combine(FindContent(), "art/style.xml")));
        Write("art/box/lid.svg",
            "<svg xmlns='http://www.w3.org/2000/svg' viewBox='-9 -9 18 18'><rect class='fill red' x='-5' y='-5' width='10' height='10'/></svg>");
        Write("art/box/light.svg", """
            <svg xmlns='http://www.w3.org/2000/svg' viewBox='-9 -9 18 18'>
              <g class='frame'><rect class='fill red' x='-5' y='-5' width='10' height='10'/></g>
              <g class='frame'><rect class='fill red' x='-2' y='-2' width='4' height='4'/></g>
            </svg>
            """);
        var art = new ArtSource(folder.File("art"));
        var main = new MainManager(new ContentCatalogue(
            new AudioClips(new AudioLibrary(folder.Path, null), "sounds/click"), new DrawnSprites(art, () => ArtLibrary.Load(art, 1, null))), string.Empty);
        await main.ModManager.LoadModInfos(main.Game);
        var resources = main.ResourceManager;

        await resources.Init();
        Assert.NotNull(resources.GetSoundClip(Get("sounds/click")));
        Assert.Null(resources.GetSoundClip(Get("sounds/shot")));

        var progress = new TaskProgress();
        await resources.LoadAllModResourcesMain(progress);
        Assert.NotNull(resources.GetSoundClip(Get("sounds/shot")));
        Assert.Equal(1, progress.GetProgress());
        var second = resources.GetSprite(new SpriteReference(Get("box/light"), 1))!;
        Assert.Equal("lumo:box/light[1]", $"{resources.GetSpriteReference(second)}");
        Assert.Null(resources.GetSprite(new SpriteReference(Get("box/light"), 2)));
        Assert.Equal("lumo:box/lid", $"{resources.GetSpriteReference(resources.GetSprite(Get("box/lid")))}");
    }

    private static NamespaceID Get(string path) => new("lumo", path);

    private void Write(string path, string text)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(folder.File(path))!);
        File.WriteAllText(folder.File(path), text);
    }

    private static string FindContent()
    {
        var parent = AppContext.BaseDirectory;
        while (!Directory.Exists(Path.Combine(parent, "content/lumo")))
            parent = Path.GetDirectoryName(parent)!;
        return Path.Combine(parent, "content/lumo");
    }
}
