using YomriI18n;

namespace Lumo.Tests.Plugins;

public sealed class PotGeneratorTests : IDisposable
{
    private readonly string path = Path.Combine(Path.GetTempPath(), Path.GetRandomFileName(), "texts.pot");

    public void Dispose() => Directory.Delete(Path.GetDirectoryName(path)!, true);

    [Fact]
    public void A_template_has_a_head_and_each_text_once()
    {
        var generator = new YomriPotGenerator("Lumo", "Team", false);
        generator.AddString("走\n\"快\\\n", "a\nb");
        generator.AddString("走\n\"快\\\n", "c");
        generator.AddString(new PotTranslate("灯", null, "lamp", "menu", "灯们"));
        generator.WriteOut(path);

        var lines = File.ReadAllText(path).ReplaceLineEndings("\n").Split('\n');
        Assert.Equal(["#, fuzzy", "msgid \"\"", "msgstr \"\"", "", "\"Project-Id-Version: Lumo\\n\""], lines[..5]);
        Assert.Matches(@"^""POT-Creation-Date: \d{4}-\d\d-\d\d \d\d:\d\d[+-]\d{4}\\n""$", lines[5]);
        Assert.Equal(
            [
                "", "#: a", "#: b", "msgid \"\"", "\"走\\n\"", "\"\\\"快\\\\\\n\"", "msgstr \"\"", "",
                "#. lamp", "msgctxt \"menu\"", "msgid \"灯\"", "msgid_plural \"灯们\"", "msgstr[0] \"\"", "msgstr[1] \"\"", "", "",
            ],
            lines[12..]);
    }
}
