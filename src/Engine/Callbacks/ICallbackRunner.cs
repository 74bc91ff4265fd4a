namespace Lumo.Engine.Callbacks;

/// <summary>Runs events. Filter values are boxed: take those of small integers from <see cref="CallbackFilter"/>.</summary>
public interface ICallbackRunner
{
    void RunCallback<T>(CallbackType<T> callbackType, T args);
    void RunCallbackWithResult<T>(CallbackType<T> callbackType, T args, CallbackResult result);
    void RunCallbackWithResultFiltered<T>(CallbackType<T> callbackType, T args, CallbackResult result, object? filter);
    void RunCallbackFiltered<T>(CallbackType<T> callbackType, T args, object? filter);
}
