using Lumo.Platform.Input;
using Lumo.Platform.Scenes;
using Lumo.Platform.Widgets;

namespace Lumo.Loader;

/// <summary>Waits, clicks and types as it was told, then ends the game.</summary>
internal sealed class Hand(IEnumerable<Step> steps, InputState input, int height, Action end) : Component
{
    // A question takes no answer before.
    private const float TIME_TO_READ = 0.5f;

    private readonly Queue<Step> steps = new(steps);
    private float waited;
    private float seen;

    protected override void OnFrame(float deltaTime)
    {
        waited += deltaTime;
        while (steps.TryPeek(out var next) && waited >= next.Seconds)
        {
            var place = next.Press is null ? next.Click : Find(next.Press);
            seen = place is null ? 0 : seen + deltaTime;
            if (next.Press is not null && seen < TIME_TO_READ)
                return;
            if (place is { } click)
                Click(click);
            if (next.Text is { } text)
                input.TypeText(text);
            (waited, seen) = (0, 0);
            steps.Dequeue();
        }
        if (steps.Count > 0)
            return;
        Enabled = false;
        end();
    }

    private void Click(Vector2 place)
    {
        input.MoveMouse(new(place.X, height - place.Y));
        input.PressButton(0);
        input.ReleaseButton(0);
    }

    // What is drawn last lies on top.
    private Vector2? Find(string words)
    {
        Vector2? found = null;
        foreach (var label in Tree.Roots.SelectMany(root => root.GetAllInChildren<Label>()).Where(label => label.Text == words))
        {
            if (label.Box.Canvas?.EventCamera is not { } camera)
                continue;
            var place = camera.WorldToScreenPoint(label.Object.Position);
            if (camera.View.Pixels.Contains(place))
                found = new(place.X, height - place.Y);
        }
        return found;
    }
}
