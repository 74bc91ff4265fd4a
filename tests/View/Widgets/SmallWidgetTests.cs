using Lumo.Platform.Rendering;
using Lumo.Platform.Scenes;
using Lumo.Platform.Widgets;
using Lumo.View.Tooltips;
using Lumo.View.Translation;
using Lumo.View.Widgets;
using YomriI18n;

namespace Lumo.View.Tests.Widgets;

[Collection(nameof(GameContent))]
public sealed class SmallWidgetTests
{
    private readonly SceneObject piece = new("piece");

    public SmallWidgetTests() => Camera.ScreenSize = new(1280, 720);

    [Fact]
    public void Zooming_keeps_what_lies_under_the_pointer()
    {
        piece.Add(new Box { Size = new(2000, 2000) });
        var view = new View<PanZoomController>(With(new PanZoomController { constraintPadding = 2000, viewport = piece.Get<Box>() }));
        var canvas = piece.Get<Box>()!.Canvas!;
        var pixel = new Vector2(900, 500);
        var before = piece.ToLocal(new(canvas.ScreenToScene(pixel), 0));
        view.It.Zoom(0.7f, pixel);
        var after = piece.ToLocal(new(canvas.ScreenToScene(pixel), 0));
        Assert.Equal(1.7f, piece.LocalScale.X, 0.001f);
        Assert.Equal(0, Vector3.Distance(before, after), 0.01f);
        view.It.Zoom(99, pixel);
        var place = piece.LocalPosition;
        view.It.Zoom(1, pixel);
        Assert.Equal((3, place), (piece.LocalScale.X, piece.LocalPosition));
    }

    [Fact]
    public void Only_the_left_button_drags_and_small_pictures_stay_in_the_middle()
    {
        piece.Add(new Box { Size = new(2000, 100) });
        piece.Add(new Image());
        var viewport = new SceneObject("viewport", piece).Add(new Box { Size = new(400, 400) });
        var view = new View<PanZoomController>(With(new PanZoomController { smoothPan = false, viewport = viewport }));
        view.Drag(1, new(640, 360), new(700, 390));
        Assert.Equal(Vector3.Zero, piece.LocalPosition);
        view.Drag(0, new(640, 360), new(700, 390));
        Assert.Equal((60, 0), (MathF.Round(piece.LocalPosition.X), MathF.Round(piece.LocalPosition.Y)));
    }

    [Fact]
    public void A_tooltip_stays_on_the_screen()
    {
        piece.Add(new Box { Size = new(300, 100) });
        var view = new View<Tooltip>(With(new Tooltip()));
        var screen = UIHelper.GetWorldRect(view.Root.Parent!.Get<Box>()!);
        view.It.SetPosition(new(new(0, 0.5f), new(screen.XMax - 0.01f, 0)));
        view.Step();
        var area = UIHelper.GetWorldRect(piece.Get<Box>()!);
        Assert.Equal(screen.XMax, area.XMax, 0.001f);
        Assert.Equal(0, area.Center.Y, 0.001f);
    }

    [Fact]
    public void Money_fades_in_its_last_half_second()
    {
        var group = piece.Add(new WidgetGroup());
        var view = new View<MoneyPanel>(With(new MoneyPanel { canvasGroup = group, maxFadeTimeout = 3 }));
        view.It.SetFade(true);
        view.Step(150);
        Assert.Equal(1, group.Opacity, 0.05f);
        view.Step(15);
        Assert.Equal(0.5f, group.Opacity, 0.05f);
        view.It.ResetTimeout();
        view.Step();
        Assert.Equal(1, group.Opacity);
    }

    [Fact]
    public void Texts_are_translated_from_what_was_written_first()
    {
        var language = new Shouting();
        piece.Add(language);
        var text = new SceneObject("text", piece);
        var label = text.Add(new Label { Text = "hello" });
        var translator = text.Add(new UITextTranslator { context = "test" });
        var view = new View<Shouting>(piece);
        Assert.Equal("test hello!", label.Text);
        Assert.Equal("/screen/piece/text", translator.Path);
        language.Change("!!");
        Assert.Equal("test hello!!", label.Text);
        text.DestroyNow();
        language.Change("?");
        Assert.Equal("test hello!!", label.Text);
    }

    private SceneObject With(Component component)
    {
        piece.Add(component);
        return piece;
    }

    private sealed class Shouting : Component, ITranslationProvider
    {
        private string end = "!";

        public event Action? OnLanguageChange;
        public string CurrentLang { get; set; } = "";

        public void Change(string newEnd)
        {
            end = newEnd;
            OnLanguageChange?.Invoke();
        }

        public string _(string text) => text + end;
        public string _(string text, params object?[] args) => text + end;
        public string _n(string text, string pluralText, long n) => text + end;
        public string _n(string text, string pluralText, long n, params object?[] args) => text + end;
        public string _p(string context, string text) => $"{context} {text}{end}";
        public string _p(string context, string text, params object?[] args) => $"{context} {text}{end}";
        public string _pn(string context, string text, string pluralText, long n) => text + end;
        public string _pn(string context, string text, string pluralText, long n, params object?[] args) => text + end;
    }
}
