namespace Lumo.Engine.Callbacks;

/// <summary>
/// The answer that the triggers of one run share. A "pre" event starts with a boxed true and is vetoed by
/// <c>SetFinalValue(false)</c>. Keep no result after the run: most are used again.
/// </summary>
public class CallbackResult(object? value)
{
    private static readonly object yes = true;
    private static readonly object no = false;

    // A stack, since a trigger may run further events.
    [ThreadStatic] private static CallbackResult? idle;

    private object? value = value;
    private CallbackResult? nextIdle;

    public CallbackResult() : this(null) { }

    public bool IsBreakRequested { get; private set; }

    /// <summary>For events of every tick: an unused result, to be given back after the run. One that is lost in an error is no harm.</summary>
    public static CallbackResult Rent()
    {
        if (idle is not { } result)
            return new CallbackResult();
        idle = result.nextIdle;
        result.nextIdle = null;
        return result;
    }

    /// <summary>The same with a first answer.</summary>
    public static CallbackResult Rent(bool value)
    {
        var result = Rent();
        result.SetValue(value);
        return result;
    }

    /// <inheritdoc cref="Rent(bool)"/>
    public static CallbackResult Rent(int value)
    {
        var result = Rent();
        result.SetValue(CallbackFilter.Of(value));
        return result;
    }

    public void GiveBack()
    {
        value = null;
        IsBreakRequested = false;
        nextIdle = idle;
        idle = this;
    }

    public void SetValue(object? value) => this.value = value;
    public void SetValue(bool value) => this.value = value ? yes : no;

    /// <summary>Settles the answer: no later trigger is asked.</summary>
    public void SetFinalValue(object? value)
    {
        SetValue(value);
        Break();
    }

    public void SetFinalValue(bool value)
    {
        SetValue(value);
        Break();
    }

    public void Break() => IsBreakRequested = true;

    public T? GetValue<T>() => GenericHelper.ToGeneric<T>(value);
}
