using Lumo.Platform.Scenes;
using Lumo.Platform.Templates;

namespace Lumo.View.Widgets;

/// <summary>Moves one value to another over some time, and tells of each step.</summary>
public abstract class Fader<T> : Component
{
    private T value = default!;

    public event Action<T>? OnValueChanged;

    /// <summary>Raised when a fade has come to its end; one that is stopped or replaced never does.</summary>
    public event Action<T>? OnFadeFinished;

    public T Value
    {
        get => value;
        set
        {
            this.value = value;
            OnValueChanged?.Invoke(value);
        }
    }

    [NotAuthored] public T StartValue { get; set; } = default!;
    [NotAuthored] public T EndValue { get; set; } = default!;

    /// <summary>Seconds since the fade began.</summary>
    [NotAuthored] public float Time { get; set; }

    /// <summary>Length of the fade in seconds; negative while there is none.</summary>
    [NotAuthored] public float Duration { get; set; } = -1;

    public void SetValueWithoutNotify(T value) => this.value = value;

    public void StartFade(T target, float duration) => (StartValue, EndValue, Time, Duration) = (value, target, 0, duration);
    public void StopFade() => (Time, Duration) = (0, -1);
    public bool IsFading() => Duration >= 0;

    /// <param name="t">From 0 to 1; what lies beyond counts as these.</param>
    protected abstract T LerpValue(T start, T end, float t);

    protected override void OnFrame(float deltaTime)
    {
        if (!IsFading())
            return;
        Time = Math.Min(Time + deltaTime, Duration);
        Value = Duration == 0 ? EndValue : LerpValue(StartValue, EndValue, Time / Duration);
        // Whoever hears of a step, or of the end, may begin another fade.
        if (!IsFading() || Time < Duration)
            return;
        StopFade();
        OnFadeFinished?.Invoke(value);
    }
}
