using Lumo.Platform.Fonts;
using Lumo.Platform.Graphics;
using Lumo.Platform.Text;

namespace Lumo.Platform.Tests.Text;

public sealed class TextLayoutTests : IDisposable
{
    private readonly Font font = SystemFonts.LoadBody();

    public TextLayoutTests() => GameFonts.Need();

    public void Dispose() => font.Dispose();

    // The width is counted in Chinese characters, two Latin letters to one of them at the most.
    [Theory]
    [InlineData("僵尸来了，快跑！", 4, "僵尸来|了，快|跑！")]
    [InlineData("他说：“快跑！”然后", 4, "他说：|“快|跑！”然|后")]
    [InlineData("向日葵（夜间）会睡", 4, "向日葵|（夜间）|会睡")]
    [InlineData("我等等……还没完", 4, "我等|等……还|没完")]
    [InlineData("hello brave world", 4, "hello |brave |world")]
    [InlineData("放置 Dispenser吧", 6, "放置 |Dispenser吧")]
    [InlineData("well-known pests", 4, "well-|known |pests")]
    [InlineData("a\nb\r\n\nc<br>d", 4, "a\n|b\r\n|\n|c<br>|d")]
    [InlineData("WWWWWWWWWW", 4, "WWWW|WWWW|WW")]
    [InlineData("结尾\n", 4, "结尾\n|")]
    [InlineData("", 4, "")]
    public void Lines_break_where_a_reader_expects_it(string text, int width, string expected)
    {
        var layout = Set(text, width * 10 + 1);
        Assert.Equal(expected, string.Join('|', layout.Lines.Select(l => Slice(text, layout, l.First, l.End))));
    }

    [Theory]
    [InlineData(HorizontalAlignment.Left, "The little lamp is on |again")]
    [InlineData(HorizontalAlignment.Center, "The little lamp |is on again")]
    public void Centred_words_leave_none_alone(HorizontalAlignment horizontal, string expected)
    {
        const string TEXT = "The little lamp is on again";
        var layout = new MeasuredText(TEXT, new(font, 10) { Horizontal = horizontal }).Arrange(new(0, 0, 110, 100));
        Assert.Equal(expected, string.Join('|', layout.Lines.Select(l => Slice(TEXT, layout, l.First, l.End))));
    }

    // The signs that French is written with: our fonts have one as wide as a Chinese character, and lack the other.
    [Fact]
    public void Apostrophes_and_narrow_spaces_are_no_wider_than_plain_ones() =>
        Assert.Equal(new MeasuredText("L'œuvre !", new(font, 10)).GetWidth(), new MeasuredText("L’œuvre\u202f!", new(font, 10)).GetWidth(), 3);

    [Fact]
    public void Room_round_a_picture_stays_on_its_line()
    {
        InlineSprites.Request find = (name, index) => name == "icon" && index == 2 ? new(Square) : null;
        InlineSprites.Add(find);
        const string TEXT = "攻击它<link=\"[0]fire\"><space=2><sprite=\"icon\" index=2><space=2></link>，小心";
        var layout = Set(TEXT, 41);
        InlineSprites.Remove(find);

        Assert.Equal([3, 5, 1], layout.Lines.Select(l => l.Count));
        var link = Assert.Single(layout.Links);
        Assert.Equal(("[0]fire", 3, 3), (link.Id, link.First, link.Count));
        Assert.Equal("[0]fire", layout.FindLink(layout.Characters[4].Box.Center)?.Id);
        Assert.Null(layout.FindLink(layout.Characters[1].Box.Center));
        Assert.Equal(2, layout.Characters[3].Box.Width);
        Assert.Equal(layout.Characters[4].Box.Height, layout.Characters[4].Box.Width, 3);
    }

    [Theory]
    [InlineData("1 < 2 > 0", 9)]
    [InlineData("<tag id=\"x\"/>", 13)]
    [InlineData("<sprite=\"none\" index=0>", 23)]
    [InlineData("<color=nope>a", 13)]
    [InlineData("<COLOR=Red><b>a</b></color>b", 2)]
    [InlineData("</u>a😀", 2)]
    public void Only_known_tags_vanish(string text, int count) => Assert.Equal(count, Set(text, 1000).Characters.Count);

    [Theory]
    [InlineData(HorizontalAlignment.Left, VerticalAlignment.Top, 5, 107)]
    [InlineData(HorizontalAlignment.Center, VerticalAlignment.Middle, 45, 57)]
    [InlineData(HorizontalAlignment.Right, VerticalAlignment.Bottom, 85, 7)]
    public void The_block_keeps_to_its_side_of_the_box(HorizontalAlignment horizontal, VerticalAlignment vertical, float x, float edge)
    {
        var format = new TextFormat(font, 10) { Horizontal = horizontal, Vertical = vertical };
        var bounds = new MeasuredText("中文 ", format).Arrange(new(5, 7, 100, 100)).Bounds;
        Assert.Equal(x, bounds.X, 2);
        Assert.Equal(20, bounds.Width, 2);
        Assert.Equal(edge, vertical switch
        {
            VerticalAlignment.Top => bounds.YMax,
            VerticalAlignment.Bottom => bounds.Y,
            _ => bounds.Center.Y,
        }, 2);
    }

    [Theory]
    [InlineData(TextOverflow.Ellipsis, true, 15, "一二三四五", "一二三")]
    [InlineData(TextOverflow.Ellipsis, true, 45, "一二三四五六七八", "一二三四五六七八")]
    [InlineData(TextOverflow.Ellipsis, false, 25, "一二三四五六", "一二三四")]
    [InlineData(TextOverflow.Overflow, false, 5, "一二三四五六", "一二三四五六")]
    public void Text_that_has_no_room_is_cut(TextOverflow overflow, bool wraps, float height, string text, string shown)
    {
        var format = new TextFormat(font, 10) { Overflow = overflow, IsWrapped = wraps };
        var layout = new MeasuredText(text, format).Arrange(new(0, 0, wraps ? 41 : 51, height));
        var seen = layout.Characters.Where(c => c.IsShown).ToList();
        Assert.Equal(shown, string.Concat(seen.Select(c => text[c.Index])));
    }

    [Fact]
    public void Text_shrinks_until_its_box_holds_it()
    {
        var format = new TextFormat(font, 40) { MinSize = 8 };
        var layout = new MeasuredText("Dispenser 发射器", format).Arrange(new(0, 0, 120, 60));
        Assert.InRange(layout.Size, 18, 26);
        Assert.InRange(layout.Bounds.Height, 0, 60.1f);
        Assert.Equal(2, layout.Lines.Count);
        Assert.Equal(40, new MeasuredText("好", format).Arrange(new(0, 0, 120, 60)).Size);
        Assert.Equal(8, new MeasuredText(new string('好', 999), format).Arrange(new(0, 0, 120, 60)).Size);
    }

    [Fact]
    public void Measures_agree_with_what_is_set()
    {
        var text = new MeasuredText("<b>/give</b> 火炉 12", new TextFormat(font, 16) { LetterSpacing = 1 });
        var width = text.GetWidth();
        var layout = text.Arrange(new(3, 0, width, text.GetHeight(width)));
        Assert.Single(layout.Lines);
        Assert.Equal(3 + text.GetPrefixWidth(6), layout.Characters[6].Box.X, 3);
        Assert.Equal(0, layout.Bounds.Y, 3);
        Assert.Equal(2 * 16 * font.GetMetrics(1).LineHeight, text.GetHeight(width / 2 + 10), 16 * 0.3f);
    }

    [Fact]
    public void A_caret_goes_where_the_point_is()
    {
        var layout = Set("一二\n三四五六", 31);
        Assert.Equal([3, 3, 1], layout.Lines.Select(l => l.Count));
        for (var i = 0; i < layout.Characters.Count; i++)
            Assert.Equal(i, layout.FindCaret(layout.GetCaret(i).Center + new Vector2(1, 0)));
        Assert.Equal(2, layout.FindCaret(new(99, layout.Lines[0].Box.Center.Y)));
        Assert.Equal(7, layout.FindCaret(new(99, -99)));
        Assert.Equal(10, layout.GetCaret(7).X, 2);
    }

    private static Sprite Square => new("square", null, new(0, 0, 32, 32), default);

    private TextLayout Set(string text, float width) => new MeasuredText(text, new(font, 10)).Arrange(new(0, 0, width, 100));

    private static string Slice(string text, TextLayout layout, int first, int end) => first == end
        ? ""
        : text[layout.Characters[first].Index..(layout.Characters[end - 1].Index + layout.Characters[end - 1].Length)];
}
