using Lumo.Platform.Scenes;
using Lumo.Platform.Widgets;

namespace Lumo.Platform.Tests.Widgets;

public class ControlTests
{
    private readonly List<string> log = [];

    [Fact]
    public void A_button_is_clicked_only_where_it_can_be_used()
    {
        var page = new Page("""<page><Canvas /><group><Box /><WidgetGroup /><button><Box /><Image /><Button /></button></group></page>""");
        var button = page.Get<Button>("group/button");
        var group = page.Get<WidgetGroup>("group");
        button.OnClick = () => log.Add("click");
        page.Click(10, 10);
        // Within one frame.
        page.Input.PressButton(0);
        page.Input.ReleaseButton(0);
        page.Step();
        Assert.Equal(2, log.Count);

        button.Interactable = false;
        page.Click(10, 10);
        (button.Interactable, group.Interactable) = (true, false);
        page.Click(10, 10);
        // Pressed inside, released outside, and the other way round.
        group.Interactable = true;
        page.Press(10, 10);
        page.Move(100, 10);
        page.Release();
        page.Press(100, 10);
        page.Move(10, 10);
        page.Release();
        Assert.Equal(2, log.Count);
    }

    [Fact]
    public void In_a_group_the_old_one_tells_first()
    {
        var page = new Page("""
            <page><Canvas /><ToggleGroup mustHaveOne="true" />
              <a at="-100 0"><Box /><Image /><Toggle isOn="true" /></a>
              <b><Box /><Image /><Toggle mark="mark" /><mark><Box /></mark></b>
            </page>
            """);
        Toggle a = page.Get<Toggle>("a"), b = page.Get<Toggle>("b");
        a.OnValueChanged = on => log.Add($"a {on}");
        b.OnValueChanged = on => log.Add($"b {on}");
        Assert.False(page.Root.Find("b/mark")!.IsActive);
        page.Click(0, 0);
        Assert.Equal(["a False", "b True"], log);
        Assert.True(page.Root.Find("b/mark")!.IsActive);
        // The last one stays on, and silence is kept by both.
        page.Click(0, 0);
        a.SetSilently(true);
        Assert.Equal((true, false, 2), (a.IsOn, b.IsOn, log.Count));
    }

    [Fact]
    public void A_slider_tells_changes_and_its_release()
    {
        var page = new Page("""
            <page><Canvas /><slider><Box size="200 20" /><Image />
              <Slider value="30" maximum="100" wholeNumbers="true" fill="fill" knob="knob" />
              <fill><Box anchors="0 0 0 1" size="0 0" /></fill><knob><Box anchors="0 0.5 0 0.5" size="10 10" /></knob>
            </slider></page>
            """);
        var slider = page.Get<Slider>("slider");
        Assert.Equal((30, 60), (slider.Value, page.Place("slider/fill").Width));
        slider.OnValueChanged = v => log.Add($"{v}");
        slider.OnRelease = v => log.Add($"end {v}");
        page.Press(0, 0);
        page.Move(50.2f, 0);
        page.Move(50.4f, 0);
        page.Move(400, 300);
        page.Release();
        Assert.Equal(["50", "75", "100", "end 100"], log);
        slider.SetSilently(10);
        page.Step();
        Assert.Equal((4, -85), (log.Count, page.Place("slider/knob").X));
    }

    [Fact]
    public void A_scroll_view_takes_drags_of_what_lies_in_it()
    {
        var page = new Page("""
            <page><Canvas /><view><Box size="200 100" /><Image /><BoxMask /><ScrollView content="content" />
              <content><Box size="200 300" /><Column />
                <line><Box size="200 150" /><Image /><Button /></line><last><Box size="200 150" /><Image /><Button /></last>
              </content>
            </view></page>
            """);
        var view = page.Get<ScrollView>("view");
        page.Get<Button>("view/content/line").OnClick = () => log.Add("click");
        Assert.Equal(new(-100, -250, 200, 300), page.Place("view/content"));
        page.Press(0, 0);
        page.Move(0, 30);
        Assert.Equal(30, view.Offset.Y, 0.01f);
        Assert.Equal(-220, page.Place("view/content").Y);
        page.Release();
        Assert.Empty(log);
        // It glides on, and stops at the end.
        page.Step(2);
        Assert.True(view.Offset.Y > 30);
        page.Input.TurnWheel(new(0, -50));
        page.Step();
        Assert.Equal(200, view.Offset.Y);
        // What is cut off cannot be touched.
        page.Click(0, 60);
        Assert.Null(page.Loop.Tree.Share<Lumo.Platform.Pointers.PointerSystem>().Mouse.Hit.Object);
        view.SetSilently(new(0, 10));
        page.Click(0, 0);
        Assert.Equal(["click"], log);
    }

    [Fact]
    public void A_dropdown_opens_where_there_is_room_and_closes_elsewhere()
    {
        var page = new Page("""
            <page><Canvas />
              <behind at="20 -260"><Box size="100 30" /><Image /><Button /></behind>
              <drop at="0 -300"><Box size="100 40" /><Image /><Dropdown options="one, two, three" caption="caption" list="list" item="list/item" />
              <caption><Box /><Label /></caption>
              <list active="false"><Box anchors="0 0 1 0" size="0 0" /><Image /><Column stretch="true" /><ContentFitter vertical="preferred" />
                <item active="false"><Box size="100 30" /><Image /><Toggle /><text><Label /></text></item>
              </list>
            </drop><beside at="300 0"><Box size="100 40" /><Image /><Button /></beside></page>
            """);
        foreach (var name in new[] { "behind", "beside" })
            page.Get<Button>(name).OnClick = () => log.Add(name);
        var drop = page.Get<Dropdown>("drop");
        drop.OnValueChanged = v => log.Add($"{v}");
        drop.SetSilently(1);
        Assert.Equal("two", page.Get<Label>("drop/caption").Text);
        page.Click(0, -300);
        Assert.Equal(new(-50, -280, 100, 90), page.Place("drop/list"));
        // That closes the list, and does nothing else.
        page.Click(300, 0);
        Assert.False(drop.IsOpen);
        Assert.Empty(log);
        page.Click(300, 0);
        page.Click(0, -300);
        // The second of two quick clicks on a line presses nothing behind it.
        page.Click(0, -270);
        page.Click(0, -270);
        Assert.Equal(["beside", "2"], log);
        Assert.Equal((2, "three", false), (drop.Value, page.Get<Label>("drop/caption").Text, drop.IsOpen));
    }

    [Fact]
    public void A_long_list_scrolls_and_opens_at_the_chosen_line()
    {
        var page = new Page("""
            <page><Canvas /><drop at="0 100"><Box size="100 40" /><Image /><Dropdown options="0, 1, 2, 3, 4, 5, 6, 7, 8, 9" value="9" list="list" item="list/items/item" />
              <list active="false"><Box anchors="0 0 1 0" size="0 90" /><BoxMask /><ScrollView content="items" />
                <items><Box anchors="0 1 1 1" pivot="0.5 1" size="0 0" /><Column stretch="true" /><ContentFitter vertical="preferred" />
                  <item active="false"><Box size="100 30" /><Image /><Toggle /><text><Label /></text></item>
                </items>
              </list>
            </drop></page>
            """);
        var drop = page.Get<Dropdown>("drop");
        page.Click(0, 100);
        Assert.Equal(210, page.Get<ScrollView>("drop/list").Offset.Y);
        page.Click(0, 65);
        Assert.Equal(7, drop.Value);
    }
}
