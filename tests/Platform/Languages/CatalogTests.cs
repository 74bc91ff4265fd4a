/*
 * Checks translation catalogues from text to lookup. TextCatalog.Read turns the text into entries,
 * BinaryCatalog packs and unpacks them, and Catalog answers by key, by context and key, or by
 * number. PluralRule turns the header's formula into the function that picks a plural form.
 * Malformed text and damaged bytes must end in a FormatException and no other error.
 */
using Lumo.Platform.Languages;

namespace Lumo.Platform.Tests.Languages;

public class CatalogTests
{
    /// <summary>
    /// In a raw string the backslashes stay as written, so the reader itself has to resolve \n and
    /// the escaped quotes. One entry follows another without a blank line, and the last two, one
    /// marked fuzzy and one untranslated, must not be found.
    /// </summary>
    private const string TEXT =
        """
        msgid ""
        msgstr ""
        "Language: en\n"
        "Plural-Forms: nplurals=2; plural=(n != 1);\n"

        # Shown on every card.
        msgid "无"
        msgstr "None"

        msgctxt "music.name"
        msgid "无"
        msgstr "No \"music\"\n"
        "at all"
        msgid "{0}天"
        msgid_plural "{0}天"
        msgstr[0] "{0} day"
        msgstr[1] "{0} days"

        #, fuzzy
        msgid "开"
        msgstr "Open"

        msgid "关"
        msgstr ""
        """;

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Find_their_texts(bool packed)
    {
        var entries = TextCatalog.Read(new StringReader(TEXT));
        // The same expectations hold for entries that have gone through bytes and back, so packing
        // may lose neither header, context nor plural forms.
        var catalog = new Catalog(packed ? BinaryCatalog.Read(BinaryCatalog.Write(entries)) : entries);

        Assert.Equal("en", catalog.GetHeader("Language"));
        Assert.Equal("None", Find("无"));
        Assert.Equal("No \"music\"\nat all", Find(Catalog.GetKey("music.name", "无")));
        Assert.Equal("{0} day", FindPlural(1));
        Assert.Equal("{0} days", FindPlural(0));
        Assert.Null(Find("开"));
        Assert.Null(Find("关"));

        string? Find(string key) => catalog.TryGet(key, out var text) ? text : null;
        string? FindPlural(long n) => catalog.TryGetPlural("{0}天", n, out var text) ? text : null;
    }

    /// <summary>
    /// The numbers tried are 0, 1, 2, 5, 11 and 21. In the third rule 11 ends in 1 but is excluded
    /// by n%100, giving form 2, while 21 gives form 0. Without a header, everything but 1 takes
    /// form 1.
    /// </summary>
    [Theory]
    [InlineData("nplurals=1; plural=0;", "0 0 0 0 0 0")]
    [InlineData("nplurals=2; plural=n > 1;", "0 0 1 1 1 1")]
    [InlineData("nplurals=3; plural=(n%10==1 && n%100!=11 ? 0 : n%10>=2 && n%10<=4 && (n%100<10 || n%100>=20) ? 1 : 2);", "2 0 1 2 2 0")]
    [InlineData(null, "1 0 1 1 1 1")]
    public void Choose_the_form_of_a_number(string? header, string expected) =>
        Assert.Equal(expected, string.Join(' ', new long[] { 0, 1, 2, 5, 11, 21 }.Select(PluralRule.Parse(header))));

    /// <summary>
    /// In order: no translation, an open quote, an unknown escape, a string without a keyword, a
    /// plural form without its plural, a key given twice, and two broken formulas. Reading and
    /// building both happen inside the lambda, so either may refuse.
    /// </summary>
    [Theory]
    [InlineData("msgid \"a\"")]
    [InlineData("msgid \"a\"\nmsgstr \"b")]
    [InlineData("msgid \"a\"\nmsgstr \"\\x\"")]
    [InlineData("\"a\"")]
    [InlineData("msgid \"a\"\nmsgstr[1] \"b\"")]
    [InlineData("msgid \"a\"\nmsgstr \"b\"\nmsgid \"a\"\nmsgstr \"c\"")]
    [InlineData("msgid \"\"\nmsgstr \"Plural-Forms: nplurals=2; plural=n ! 1;\"")]
    [InlineData("msgid \"\"\nmsgstr \"Plural-Forms: nplurals=2; plural=(n;\"")]
    public void Refuse_what_cannot_be_read(string text) =>
        Assert.Throws<FormatException>(() => new Catalog(TextCatalog.Read(new StringReader(text))));

    [Fact]
    public void Refuse_damaged_bytes()
    {
        var bytes = BinaryCatalog.Write(TextCatalog.Read(new StringReader(TEXT)));
        for (var length = 0; length < bytes.Length - 1; length++)
            Assert.Throws<FormatException>(() => BinaryCatalog.Read(bytes[..length]));
        // Each round changes one byte of a fresh copy, so damage does not add up. The packed TEXT
        // must stay at least 80 bytes long for these positions to exist.
        for (var i = 8; i < 80; i++)
        {
            // Whatever a wrong number leads to, it ends in a catalogue or in a clear refusal.
            var changed = bytes.ToArray();
            changed[i] = 0xFF;
            if (Record.Exception(() => BinaryCatalog.Read(changed)) is { } error)
                Assert.IsType<FormatException>(error);
        }
    }
}
