using Lumo.Platform.Documents;
using Lumo.Platform.Input;
using Lumo.Platform.Loop;
using Lumo.Platform.Scenes;
using Lumo.Platform.Templates;
using Lumo.Platform.Widgets;

namespace Lumo.Platform.Tests.Widgets;

/// <summary>A page from a template on a screen of 1280 by 720, where a unit is a pixel and the middle is (0, 0), and a hand that uses it.</summary>
internal sealed class Page
{
    public static readonly Vector2 Middle = new(640, 360);

    public Page(string xml)
    {
        var documents = new DocumentFolder();
        documents.Add("page", xml);
        var templates = new TemplateLibrary(documents, new());
        Loop = new(new SceneTree(), Input);
        Root = Loop.Tree.AddRoot(templates.Create("page"));
        Assert.Equal([], templates.Mistakes.Select(m => m.ToString()));
        Step();
    }

    public InputState Input { get; } = new();
    public GameLoop Loop { get; }
    public SceneObject Root { get; }

    public void Step(int frames = 1)
    {
        for (var i = 0; i < frames; i++)
            Loop.Step(1 / 60f);
    }

    public T Get<T>(string path) where T : class => (path.Length == 0 ? Root : Root.Find(path))!.Get<T>()!;

    /// <summary>Where a box lies on the screen, from the middle: left, bottom, width, height.</summary>
    public Rect Place(string path)
    {
        var box = Get<Box>(path);
        var area = box.SceneArea;
        var unit = Root.Scale.X;
        return new(MathF.Round(area.X / unit, 2), MathF.Round(area.Y / unit, 2), MathF.Round(area.Width / unit, 2), MathF.Round(area.Height / unit, 2));
    }

    public void Move(float x, float y)
    {
        Input.MoveMouse(Middle + new Vector2(x, y));
        Step();
    }

    public void Press(float x, float y)
    {
        Move(x, y);
        Input.PressButton(0);
        Step();
    }

    public void Release()
    {
        Input.ReleaseButton(0);
        Step();
    }

    public void Click(float x, float y)
    {
        Press(x, y);
        Release();
    }
}
