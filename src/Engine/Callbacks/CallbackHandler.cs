/*
 * Walks the triggers of one event in order, handing each the same arguments and the shared result,
 * until one requests a break. Both runs use the snapshot of the base class, so triggers added or
 * removed meanwhile count from a later run on.
 */
namespace Lumo.Engine.Callbacks;

/// <summary>Runs the triggers of one event.</summary>
public sealed class CallbackHandler<T> : CallbackHandlerBase<Trigger<T>>
{
    internal bool IsEmpty => GetTriggersSnapshot().Length == 0;

    public void Execute(T args, CallbackResult result)
    {
        foreach (var trigger in GetTriggersSnapshot())
        {
            trigger.Action(args, result);
            if (result.IsBreakRequested)
                return;
        }
    }

    public void ExecuteFiltered(T args, object? filter, CallbackResult result)
    {
        foreach (var trigger in GetTriggersSnapshot())
        {
            if (!IsFilterMatched(trigger.Filter, filter))
                continue;
            trigger.Action(args, result);
            if (result.IsBreakRequested)
                return;
        }
    }

    /// <summary>
    /// Null on either side matches everything. Otherwise Equals compares the boxed values: 3
    /// matches another boxed 3, but not a long 3.
    /// </summary>
    private static bool IsFilterMatched(object? triggerFilter, object? callbackFilter) =>
        triggerFilter is null || callbackFilter is null || triggerFilter.Equals(callbackFilter);
}
