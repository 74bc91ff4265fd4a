namespace Lumo.Tests.Localization;

// The options tell the whole program of their changes.
[Collection("options")]
public sealed class LanguageTests : IDisposable
{
    private readonly TemporaryFolder folder = new();
    private readonly OptionsManager options;
    private readonly LanguageManager languages;

    public LanguageTests()
    {
        options = new OptionsManager(folder.Path, new FileManager(), new ResourceManager(null!));
        languages = new LanguageManager(options, _ => null, () => "en-GB");
    }

    public void Dispose()
    {
        languages.Dispose();
        folder.Dispose();
    }

    [Fact]
    public void The_first_pack_that_has_a_text_wins()
    {
        Assert.Equal("你有3个", languages._("你有{0}个", 3));
        AddPack("mine",
            ("en-US", "a", """msgid "是" msgstr "Aye" """),
            ("en-US", "b", """msgid "是" msgstr "Yep" """),
            ("ja", "a", """msgid "否" msgstr "いいえ" """));
        AddPack("builtin*",
            ("en-US", "a", """
                msgid "是" msgstr "Yes"
                msgid "否" msgstr "No"
                msgctxt "music.name" msgid "无" msgstr "Silence"
                msgid "{0}天" msgid_plural "{0}天" msgstr[0] "{0} day" msgstr[1] "{0} days"
                """));

        Assert.Equal(["zh-Hans", "en-US", "ja"], languages.GetAllLanguageCodes());
        Assert.Equal("是", languages._("是"));
        Assert.Equal("Aye", languages.GetLocalizedString("是", "en-US"));
        Assert.Equal("No", languages.GetLocalizedString("否", "en-US"));
        Assert.Equal("无", languages.GetLocalizedString("无", "en-US"));
        Assert.Equal("Silence", languages.GetLocalizedStringParticular("music.name", "无", "en-US"));
        Assert.Equal("1 day, 2 days", string.Join(", ", new[] { 1, 2 }.Select(n => languages.GetLocalizedStringPlural("{0}天", "{0}天", n, "en-US", n))));
        Assert.Equal(string.Empty, languages._(string.Empty));
    }

    [Theory]
    [InlineData(1, "one")]
    [InlineData(0, "0 many")]
    [InlineData(-1, "-1 many")]
    public void Source_texts_have_two_forms(long n, string expected) => Assert.Equal(expected, languages._n("one", "{0} many", n, n));

    [Theory]
    [InlineData("{1} coins")]
    [InlineData("{0:D999999999} coins")]
    [InlineData("{0 coins")]
    [InlineData("coins }")]
    public void A_bad_placeholder_in_a_pack_shows_the_text_without_that_pack(string translation)
    {
        AddPack("theirs", ("en-US", "a", $"""msgid "{"{0}"}个" msgstr "{translation}" """));
        using var log = new LogEntries();
        for (var i = 0; i < 3; i++)
            Assert.Equal("5个", languages.GetLocalizedString("{0}个", "en-US", 5));
        Assert.Single(log.All, entry => entry.Contains("theirs"));
        AddPack("builtin*", ("en-US", "a", """msgid "{0}个" msgstr "{0} pieces" """));
        Assert.Equal("5 pieces", languages.GetLocalizedString("{0}个", "en-US", 5));

        Assert.Throws<FormatException>(() => languages._(translation, 5));
    }

    [Fact]
    public void A_pack_that_cannot_be_read_is_left_out()
    {
        using var log = new LogEntries();
        languages.LoadLanguagePack("broken", [1, 2, 3]);
        Assert.Single(log.All, entry => entry.Contains("broken"));
        Assert.Equal(["zh-Hans"], languages.GetAllLanguageCodes());
    }

    [Fact]
    public void Languages_have_the_names_of_their_speakers()
    {
        AddPack("builtin*", ("en-US", "a", """msgctxt "language_name" msgid "中文" msgstr "American" """));
        Assert.Equal(
            ["American", "English(en-GB)", "日本語(ja-JP)", "中文（简体）(zh-Hans)", "xx-YY"],
            new[] { "en-US", "en-GB", "ja-JP", "zh-Hans", "xx-YY" }.Select(languages.GetLanguageName));
    }

    [Theory]
    [InlineData("en-GB", "zh-Hans en-US en-GB", "en-US")]
    [InlineData("en-GB", "zh-Hans ja-JP", "zh-Hans")]
    [InlineData("en", "zh-Hans en-US", "en-US")]
    [InlineData("zh-TW", "zh-Hans en-US zh-Hant", "zh-Hant")]
    [InlineData("ja", "zh-Hans ja", "ja")]
    [InlineData("", "zh-Hans en", "zh-Hans")]
    public void The_computers_language_decides_at_first(string system, string known, string expected) =>
        Assert.Equal(expected, LanguageManager.GetEnvironmentLanguage(system, known.Split(' ')));

    [Fact]
    public void The_option_chooses_the_language()
    {
        AddPack("builtin*", ("en-US", "a", """msgid "是" msgstr "Yes" """));
        options.InitOptions();
        var raised = new List<string>();
        languages.OnLanguageChanged += raised.Add;

        options.SetLanguage("");
        Assert.Equal("Yes", languages.GetText("是"));
        options.SetLanguage("en-US");
        options.SetLanguage("ja-JP");
        Assert.Equal("是", languages.GetText("是"));
        languages.ValidateCurrentLanguage();
        Assert.Equal(["en-US", "en-US", "ja-JP", "zh-Hans"], raised);
    }

    private void AddPack(string key, params (string Language, string File, string Texts)[] catalogs)
    {
        var root = folder.File(key.Trim('*'));
        foreach (var (language, file, texts) in catalogs)
        {
            Directory.CreateDirectory(Path.Combine(root, language));
            File.WriteAllText(Path.Combine(root, language, file + ".po"), texts.Replace(" msg", "\nmsg"));
        }
        languages.LoadLanguagePack(key, (byte[])Assert.Single(new LanguageFiles(root).FindAssets()).Load());
    }
}
