using Lumo.Platform.Input;
using Lumo.Platform.Loop;
using Lumo.Platform.Scenes;
using Lumo.Platform.Widgets;

namespace Lumo.View.Tests;

/// <summary>A view on a screen, and the hand that uses it.</summary>
public sealed class View<T> where T : class
{
    private readonly GameLoop loop = new(new SceneTree(), new InputState());

    public View(SceneObject piece)
    {
        var screen = new SceneObject("screen");
        if (piece.Get<Canvas>() is null)
            screen.Add(new Canvas());
        piece.Active = true;
        piece.SetParent(screen, false);
        loop.Tree.AddRoot(screen);
        Root = piece;
        Step();
    }

    public SceneObject Root { get; }
    public T It => Root.Get<T>()!;
    public SceneTree Tree => loop.Tree;

    public void Step(int frames = 1)
    {
        for (var i = 0; i < frames; i++)
            loop.Step(1 / 60f);
    }

    /// <summary>Presses and releases the mouse in the middle of a widget.</summary>
    public void Click(SceneObject widget)
    {
        var box = widget.Get<Box>()!;
        loop.Input.MoveMouse(box.Canvas!.EventCamera!.WorldToScreenPoint(new(box.SceneArea.Center, 0)));
        Step();
        loop.Input.PressButton(0);
        loop.Input.ReleaseButton(0);
        Step();
    }

    /// <summary>Drags with a mouse button, from one pixel to another.</summary>
    public void Drag(int button, Vector2 from, Vector2 to)
    {
        loop.Input.MoveMouse(from);
        Step();
        loop.Input.PressButton(button);
        Step();
        loop.Input.MoveMouse(to);
        Step();
        loop.Input.ReleaseButton(button);
        Step();
    }
}
