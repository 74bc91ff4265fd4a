using Lumo.Platform.Languages;
using Lumo.Platform.Scenes;
using YomriI18n;

namespace Lumo.Tests.Plugins;

public sealed class I18nTests : IDisposable
{
    private readonly TemporaryFolder folder = new();
    private readonly I18n i18n;

    public I18nTests() => i18n = new I18n(new StreamingAssetFileLoader(folder.Path));

    public void Dispose() => folder.Dispose();

    [Fact]
    public void A_language_is_found_under_both_ways_to_write_its_name()
    {
        Write("i18n/en_US.mo", "Hello, {0}");
        using var log = new LogEntries();
        var changes = 0;
        i18n.OnLanguageChange += () => changes++;

        i18n.Load("en-US");
        Write("i18n/en-US.mo", "Hi, {0}");
        i18n.Load("en-US");
        i18n.SetLang("en-US");

        Assert.Equal("Hi, you", i18n._("你好{0}", "you"));
        Assert.Equal("Greeting", i18n._p("title", "你好"));
        Assert.Equal("2 days", i18n._n("{0}天", "{0}天", 2, 2));
        Assert.Equal((1, "重复载入了语言文件"), (changes, Assert.Single(log.All)));
    }

    [Fact]
    public void Without_a_catalogue_the_texts_stay_as_they_are()
    {
        using var log = new LogEntries();
        i18n.SetLang("fr-FR");

        Assert.Equal(("one", "many"), (i18n._n("one", "many", 1), i18n._n("one", "many", 0)));
        Assert.Equal(["尝试访问语言fr-FR，但未找到", "尝试访问语言fr-FR，但未找到"], log.All);
        i18n.AddEmpty("fr-FR");
        Assert.Equal(("x", 2), (i18n._("x"), log.All.Count));
    }

    [Fact]
    public void A_provider_goes_on_without_a_language_that_is_missing()
    {
        Write("texts/game-en-US.mo", "Hello");
        using var log = new LogEntries();
        var provider = new SimpleTranslationProvider { i18n = i18n, folderPath = "texts", filePrefix = "game-", defaultLang = "en-US" };
        new SceneTree().AddRoot("texts").Add(provider);

        Assert.Equal("Hello", new TranslationProxy { provider = provider }._("你好{0}"));
        Assert.Equal($"载入语言zh-CN失败: 没有找到语言zh-CN对应的文件。路径：{Path.Combine("texts", "game-zh_CN.mo")}", Assert.Single(log.All));
    }

    private void Write(string path, string greeting)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(folder.File(path))!);
        File.WriteAllBytes(folder.File(path), BinaryCatalog.Write(
        [
            new CatalogEntry(null, "你好{0}", null, [greeting]),
            new CatalogEntry("title", "你好", null, ["Greeting"]),
            new CatalogEntry(null, "{0}天", "{0}天", ["{0} day", "{0} days"]),
        ]));
    }
}
