namespace Lumo.Engine.Callbacks;

/// <summary>All registered triggers, by event. Runs take no lock, and see neither the triggers added nor those removed meanwhile.</summary>
public class CallbackSystem : ICallbackRunner
{
    private readonly Lock syncLock = new();
    // By the numbers of their events. Replaced when it grows.
    private volatile ICallbackHandler?[] handlers = [];

    public void AddCallback(ITrigger trigger) => GetOrCreateHandler(trigger.Type).AddTrigger(trigger);
    public bool RemoveCallback(ITrigger trigger) => FindHandler(trigger.Type)?.RemoveTrigger(trigger) == true;

    public ICallbackHandler? FindHandler(ICallbackType type)
    {
        var known = handlers;
        return type.Number < known.Length ? known[type.Number] : null;
    }

    private ICallbackHandler GetOrCreateHandler(ICallbackType type)
    {
        lock (syncLock)
        {
            if (FindHandler(type) is { } known)
                return known;
            var more = new ICallbackHandler?[Math.Max(handlers.Length, type.Number + 1)];
            handlers.CopyTo(more, 0);
            more[type.Number] = type.CreateHandler();
            handlers = more;
            return more[type.Number]!;
        }
    }
}
