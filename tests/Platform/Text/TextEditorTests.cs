using Lumo.Platform.Text;

namespace Lumo.Platform.Tests.Text;

public class TextEditorTests
{
    /// <summary>Keys, one word each: l and r move, L and R select, cl and cr go by words, b and d erase, anything in quotes is typed.</summary>
    [Theory]
    [InlineData("ab|c", "l", "a|bc")]
    [InlineData("|a", "l b", "|a")]
    [InlineData("a😀|b", "l", "a|😀b")]
    [InlineData("a😀|b", "b", "a|b")]
    [InlineData("a|😀b", "d", "a|b")]
    [InlineData("a|b", "R 'x'", "ax|")]
    [InlineData("abc|", "L L l", "a|bc")]
    [InlineData("abc|", "L L r", "abc|")]
    [InlineData("give 火炉, 12|", "cl", "give 火炉, |12")]
    [InlineData("give 火炉, 12|", "cl cl cl", "give |火炉, 12")]
    [InlineData("|give 火炉", "cr", "give |火炉")]
    [InlineData("a b|", "cb", "a |")]
    [InlineData("a|", "'1\n2\t3'", "a123|")]
    public void Keys_do_what_hands_expect(string before, string keys, string after)
    {
        var editor = Make(before);
        foreach (var key in keys.Split(' '))
        {
            var byWord = key[0] == 'c';
            switch (key[^1])
            {
                case '\'': editor.Insert(key[1..^1]); break;
                case 'l': editor.MoveLeft(byWord, false); break;
                case 'r': editor.MoveRight(byWord, false); break;
                case 'L': editor.MoveLeft(byWord, true); break;
                case 'R': editor.MoveRight(byWord, true); break;
                case 'b': editor.Backspace(byWord); break;
                case 'd': editor.Delete(byWord); break;
            }
        }
        Assert.Equal(after, editor.Text.Insert(editor.Caret, "|"));
        Assert.False(editor.HasSelection);
    }

    [Theory]
    [InlineData(TextContentType.IntegerNumber, "|", "-4.2-0", "-420|")]
    [InlineData(TextContentType.DecimalNumber, "|", "a1.5.2", "1.52|")]
    [InlineData(TextContentType.DecimalNumber, "|-1", "9", "|-1")]
    [InlineData(TextContentType.Name, "|", "'李  Mei 3", "李 Mei |")]
    [InlineData(TextContentType.EmailAddress, "|", "a b@c@d.e", "ab@cd.e|")]
    [InlineData(TextContentType.Pin, "|", "1a2", "12|")]
    public void Only_what_belongs_there_is_taken(TextContentType type, string before, string typed, string after)
    {
        var editor = Make(before);
        editor.Filter = TextFilters.Of(type);
        editor.Insert(typed);
        Assert.Equal(after, editor.Text.Insert(editor.Caret, "|"));
    }

    [Fact]
    public void No_more_than_the_limit_is_taken()
    {
        var editor = new TextEditor { CharacterLimit = 4 };
        Assert.True(editor.Insert("abc"));
        Assert.False(editor.Insert("😀"));
        Assert.True(editor.Insert("de"));
        Assert.False(editor.Insert("f"));
        editor.Select(1, 3);
        Assert.True(editor.Insert("火炉炉"));
        Assert.Equal("a火炉d", editor.Text);
        editor.SetText("12345");
        Assert.Equal("1234", editor.Text);
    }

    [Fact]
    public void A_word_is_selected_as_a_whole()
    {
        var editor = Make("|good morning, 僵尸");
        editor.SelectWord(7);
        Assert.Equal("morning", editor.SelectedText);
        editor.SelectWord(99);
        Assert.Equal("僵尸", editor.SelectedText);
    }

    private static TextEditor Make(string text)
    {
        var editor = new TextEditor();
        editor.SetText(text.Replace("|", ""));
        editor.MoveTo(text.IndexOf('|'), false);
        return editor;
    }
}
