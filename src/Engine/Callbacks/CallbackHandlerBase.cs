namespace Lumo.Engine.Callbacks;

/// <summary>Keeps triggers in the order they run, and the array that runs walk while triggers come and go.</summary>
public abstract class CallbackHandlerBase<TTrigger> : ICallbackHandler where TTrigger : class, ITrigger
{
    private readonly Lock syncLock = new();
    private readonly List<TTrigger> triggers = [];
    private volatile TTrigger[]? triggersSnapshot;

    protected CallbackHandlerBase() { }

    public void AddTrigger(TTrigger trigger)
    {
        lock (syncLock)
        {
            triggers.Insert(FindPosition(trigger), trigger);
            triggersSnapshot = null;
        }
    }

    /// <summary>Removes the first registration of this very object.</summary>
    public bool RemoveTrigger(TTrigger trigger)
    {
        lock (syncLock)
        {
            var index = triggers.FindIndex(registered => ReferenceEquals(registered, trigger));
            if (index < 0)
                return false;
            triggers.RemoveAt(index);
            triggersSnapshot = null;
            return true;
        }
    }

    void ICallbackHandler.AddTrigger(ITrigger trigger)
    {
        if (trigger is TTrigger own)
            AddTrigger(own);
    }

    bool ICallbackHandler.RemoveTrigger(ITrigger trigger) => trigger is TTrigger own && RemoveTrigger(own);

    protected TTrigger[] GetTriggersSnapshot()
    {
        if (triggersSnapshot is { } snapshot)
            return snapshot;
        lock (syncLock)
            return triggersSnapshot ??= [.. triggers];
    }

    // Battles depend on where this search puts a trigger among those of equal priority: keep it as it is.
    private int FindPosition(TTrigger trigger)
    {
        var low = 0;
        var high = triggers.Count - 1;
        while (low <= high)
        {
            var probe = low + (high - low) / 2;
            var order = TriggerPriorityComparer<TTrigger>.Instance.Compare(triggers[probe], trigger);
            if (order == 0)
                return probe;
            if (order < 0)
                low = probe + 1;
            else
                high = probe - 1;
        }
        return low;
    }
}
