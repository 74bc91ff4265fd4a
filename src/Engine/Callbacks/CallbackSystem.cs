using System.Collections.Concurrent;

namespace Lumo.Engine.Callbacks;

/// <summary>All registered triggers, by event. Runs take no lock, and see neither the triggers added nor those removed meanwhile.</summary>
public class CallbackSystem : ICallbackRunner
{
    private readonly ConcurrentDictionary<ICallbackType, ICallbackHandler> handlers = new();

    public void AddCallback(ITrigger trigger) => handlers.GetOrAdd(trigger.Type, static type => type.CreateHandler()).AddTrigger(trigger);
    public bool RemoveCallback(ITrigger trigger) => handlers.TryGetValue(trigger.Type, out var handler) && handler.RemoveTrigger(trigger);

    public void RunCallback<T>(CallbackType<T> callbackType, T args)
    {
        if (Find(callbackType) is not { IsEmpty: false } handler)
            return;
        var result = CallbackResult.Rent();
        handler.Execute(args, result);
        result.GiveBack();
    }

    public void RunCallbackWithResult<T>(CallbackType<T> callbackType, T args, CallbackResult result) =>
        Find(callbackType)?.Execute(args, result);

    public void RunCallbackWithResultFiltered<T>(CallbackType<T> callbackType, T args, CallbackResult result, object? filter) =>
        Find(callbackType)?.ExecuteFiltered(args, filter, result);

    public void RunCallbackFiltered<T>(CallbackType<T> callbackType, T args, object? filter)
    {
        if (Find(callbackType) is not { IsEmpty: false } handler)
            return;
        var result = CallbackResult.Rent();
        handler.ExecuteFiltered(args, filter, result);
        result.GiveBack();
    }

    private CallbackHandler<T>? Find<T>(CallbackType<T> callbackType) =>
        handlers.TryGetValue(callbackType, out var handler) ? (CallbackHandler<T>)handler : null;
}
