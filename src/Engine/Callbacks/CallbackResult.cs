namespace Lumo.Engine.Callbacks;

/// <summary>
/// The answer that the triggers of one run share. A "pre" event starts with a boxed true and is vetoed by
/// <c>SetFinalValue(false)</c>. Keep no result after the run: plain runs use theirs again.
/// </summary>
public class CallbackResult(object? value)
{
    private object? value = value;

    public CallbackResult() : this(null) { }

    public bool IsBreakRequested { get; private set; }

    /// <summary>The next idle result of a plain run, see <see cref="CallbackSystem"/>.</summary>
    internal CallbackResult? NextIdle { get; set; }

    public void SetValue(object? value) => this.value = value;

    /// <summary>Settles the answer: no later trigger is asked.</summary>
    public void SetFinalValue(object? value)
    {
        this.value = value;
        Break();
    }

    public void Break() => IsBreakRequested = true;

    public T? GetValue<T>() => GenericHelper.ToGeneric<T>(value);

    internal void Reset()
    {
        value = null;
        IsBreakRequested = false;
    }
}
