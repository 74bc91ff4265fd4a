namespace Lumo.Engine.Callbacks;

/// <summary>One reaction to an event. With a filter it reacts only to runs with an equal filter value.</summary>
public class Trigger<T>(CallbackType<T> type, Action<T, CallbackResult> action, int priority, object? filter = null) : ITrigger
{
    public CallbackType<T> Type { get; } = type;
    public Action<T, CallbackResult> Action { get; } = action;
    public int Priority { get; } = priority;
    public object? Filter { get; } = filter;

    ICallbackType ITrigger.Type => Type;
}
