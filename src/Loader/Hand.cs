using Lumo.Platform.Input;
using Lumo.Platform.Scenes;

namespace Lumo.Loader;

/// <summary>Waits and clicks as it was told, then ends the game.</summary>
internal sealed class Hand(IEnumerable<Step> steps, int height, Action end) : Component
{
    private readonly Queue<Step> steps = new(steps);
    private float waited;

    protected override void OnFrame(float deltaTime)
    {
        waited += deltaTime;
        while (steps.TryPeek(out var next) && waited >= next.Seconds)
        {
            waited = 0;
            steps.Dequeue();
            if (next.Text is { } text)
                InputState.Current.TypeText(text);
            if (next.Click is not { } place)
                continue;
            InputState.Current.MoveMouse(new(place.X, height - place.Y));
            InputState.Current.PressButton(0);
            InputState.Current.ReleaseButton(0);
        }
        if (steps.Count > 0)
            return;
        Enabled = false;
        end();
    }
}
