using Lumo.Platform.Widgets;

namespace Lumo.Platform.Tests.Widgets;

public class LabelTests
{
    [Fact]
    public void A_link_is_found_where_it_is_shown()
    {
        var page = new Page("""
            <page><Canvas />
              <text at="100 50"><Box size="400 40" /><Label alignment="left" text="see &lt;link=lumo:wall&gt;the wall&lt;/link&gt; there" /></text>
            </page>
            """);
        var label = page.Get<Label>("text");
        var link = label.Layout.FindLink("lumo:wall")!.Value;
        Assert.Equal((4, 8), (link.First, link.Count));
        var middle = label.Layout.Characters[8].Box.Center;
        Assert.Equal(link, label.FindLink(Page.Middle + new Vector2(100, 50) + middle));
        Assert.Null(label.FindLink(Page.Middle + new Vector2(100, 50) + label.Layout.Characters[1].Box.Center));
        // Its end is where the widths of its first characters say.
        Assert.Equal(label.Measured.GetPrefixWidth(4) - 200, label.Layout.Characters[4].Box.X, 0.01f);
    }

    [Fact]
    public void A_box_grows_with_the_lines_that_its_width_breaks()
    {
        var page = new Page("""
            <page><Canvas /><text>
              <Box size="200 10" /><ContentFitter vertical="preferred" /><Label isWrapped="true" fontSize="20" text="一二三四五六七八九十一二三四五六七八九十" />
            </text></page>
            """);
        var label = page.Get<Label>("text");
        var before = page.Place("text").Height;
        Assert.True(label.Layout.Lines.Count > 1);
        label.Text = "一";
        page.Step();
        Assert.True(page.Place("text").Height < before);
        Assert.Single(label.Layout.Lines);
    }
}
