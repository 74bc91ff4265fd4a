using Lumo.Platform.Input;
using Lumo.Platform.Text;
using Lumo.Platform.Widgets;

namespace Lumo.Platform.Tests.Widgets;

public class TextFieldTests
{
    private const string XML = """
        <page><Canvas />
          <name><Box size="200 40" /><Image /><TextField label="view/page/words" page="view/page" placeholder="view/hint" />
            <view><Box size="200 40" /><BoxMask />
              <hint><Label text="name?" /></hint>
              <page><Box anchors="0 0 1 1" size="0 0" /><TextMarks field="../.." />
                <words><Box anchors="0 0 1 1" size="0 0" /><Label alignment="left" /></words>
              </page>
            </view>
          </name>
        </page>
        """;

    private readonly Page page = new(XML);
    private readonly TextField field;
    private readonly List<string> log = [];

    public TextFieldTests()
    {
        field = page.Get<TextField>("name");
        field.OnValueChanged = t => log.Add(t);
        field.OnSubmit = t => log.Add($"submit {t}");
    }

    private void Type(string text)
    {
        page.Input.TypeText(text);
        page.Step();
    }

    private void Key(KeyCode key, KeyCode with = KeyCode.None)
    {
        if (with != KeyCode.None)
            page.Input.PressKey(with);
        page.Input.PressKey(key);
        page.Step();
        page.Input.ReleaseKey(key);
        if (with != KeyCode.None)
            page.Input.ReleaseKey(with);
        page.Step();
    }

    [Fact]
    public void It_writes_from_a_click_until_enter()
    {
        Type("lost");
        page.Click(0, 0);
        Assert.NotNull(page.Input.TextArea);
        Type("<b>小");
        Key(KeyCode.Backspace);
        Key(KeyCode.Return);
        Type("lost");
        Assert.Equal(["<b>小", "<b>", "submit <b>"], log);
        Assert.Equal(("<b>", 3, false), (page.Get<Label>("words").Text, page.Get<Label>("words").Layout.Characters.Count, field.IsFocused));
        Assert.Null(page.Input.TextArea);
        Assert.False(page.Root.Find("hint")!.IsActive);
    }

    [Fact]
    public void Escape_puts_the_old_text_back_and_a_click_elsewhere_keeps_the_new_one()
    {
        field.SetSilently("old");
        field.Activate();
        Type("new");
        Key(KeyCode.Escape);
        Assert.Equal(("old", false), (field.Text, field.IsFocused));
        field.Activate();
        Type("new");
        page.Click(300, 200);
        Assert.Equal(("new", false), (field.Text, field.IsFocused));
    }

    [Fact]
    public void Selections_are_copied_cut_and_pasted()
    {
        field.SetSilently("ab cd");
        field.Activate();
        field.CaretPosition = 5;
        Key(KeyCode.LeftArrow, KeyCode.LeftShift);
        Key(KeyCode.LeftArrow, KeyCode.LeftShift);
        Key(KeyCode.X, KeyCode.LeftControl);
        Key(KeyCode.Home);
        Key(KeyCode.V, KeyCode.LeftControl);
        Assert.Equal(("cdab ", 2), (field.Text, field.CaretPosition));
        // What is hidden stays hidden.
        field.ContentType = TextContentType.Password;
        Key(KeyCode.A, KeyCode.LeftControl);
        Key(KeyCode.C, KeyCode.LeftControl);
        Assert.Equal("cd", Lumo.Platform.Windows.Clipboard.Text);
        Assert.Equal("●●●●●", page.Get<Label>("words").Text);
    }

    [Fact]
    public void What_an_input_method_puts_together_is_shown_but_not_yet_written()
    {
        field.SetSilently("你们");
        field.Activate();
        field.CaretPosition = 1;
        page.Input.Compose(new("hao", 3, 0));
        // The key belongs to the input method.
        Key(KeyCode.Backspace);
        Assert.Equal(("你们", "你hao们", 3), (field.Text, page.Get<Label>("words").Text, field.CompositionLength));
        Type("好");
        Assert.Equal(("你好们", "你好们", 2, 0), (field.Text, page.Get<Label>("words").Text, field.CaretPosition, field.CompositionLength));
    }

    [Fact]
    public void A_click_into_the_field_leaves_what_is_put_together_where_it_is()
    {
        field.Activate();
        Type("张");
        page.Input.Compose(new("san", 3, 0));
        page.Step();
        page.Click(-99, 0);
        Assert.Equal("张san", page.Get<Label>("words").Text);
    }

    [Fact]
    public void What_was_put_together_stays_when_the_field_is_left_and_does_not_come_back()
    {
        field.Activate();
        page.Input.Compose(new("小名", 2, 0));
        page.Step();
        field.Deactivate();
        Assert.Equal("小名", field.Text);
        page.Step();
        field.SetSilently("");
        field.Activate();
        page.Step();
        Assert.Equal(("", 0), (page.Get<Label>("words").Text, field.CompositionLength));
    }

    [Fact]
    public void The_caret_stays_in_sight_and_a_click_finds_its_place()
    {
        field.Activate();
        Type(new string('m', 60));
        var words = page.Get<Label>("words");
        var end = words.Object.ToScene(new(words.Layout.GetCaret(60).X, 0, 0)).X / page.Root.Scale.X;
        Assert.Equal(100, end, 0.5f);
        page.Click(-99, 0);
        Assert.InRange(field.CaretPosition, 30, 55);
        Key(KeyCode.UpArrow);
        Assert.Equal(0, field.CaretPosition);
        Assert.Equal(-100, page.Place("page").X);
    }
}
