/*
 * Looks up the handler of an event and runs its triggers, filtered or not. The variants without a
 * result parameter rent one and give it back, as nobody reads the answer; the others leave its
 * creation and return to the caller.
 */
namespace Lumo.Engine.Callbacks;

/// <summary>Runs events. Filter values are boxed: take those of small integers from <see cref="CallbackFilter"/>.</summary>
public static class CallbackRunnerExt
{
    public static void RunCallback<T>(this ICallbackRunner runner, CallbackType<T> callbackType, T args)
    {
        // A handler stays behind, empty, when its last trigger is removed, so both cases leave
        // before renting.
        if (runner.Find(callbackType) is not { IsEmpty: false } handler)
            return;
        var result = CallbackResult.Rent();
        handler.Execute(args, result);
        // Only after the run, since this clears the answer and the break flag for the next renter.
        result.GiveBack();
    }

    /// <summary>
    /// Without a handler the result keeps the value it came with.
    /// </summary>
    public static void RunCallbackWithResult<T>(this ICallbackRunner runner, CallbackType<T> callbackType, T args, CallbackResult result) =>
        runner.Find(callbackType)?.Execute(args, result);

    public static void RunCallbackWithResultFiltered<T>(
        this ICallbackRunner runner, CallbackType<T> callbackType, T args, CallbackResult result, object? filter) =>
        runner.Find(callbackType)?.ExecuteFiltered(args, filter, result);

    public static void RunCallbackFiltered<T>(this ICallbackRunner runner, CallbackType<T> callbackType, T args, object? filter)
    {
        if (runner.Find(callbackType) is not { IsEmpty: false } handler)
            return;
        var result = CallbackResult.Rent();
        handler.ExecuteFiltered(args, filter, result);
        result.GiveBack();
    }

    /// <summary>
    /// The cast holds because CallbackType&lt;T&gt; creates a CallbackHandler&lt;T&gt; of the same
    /// T.
    /// </summary>
    private static CallbackHandler<T>? Find<T>(this ICallbackRunner runner, CallbackType<T> callbackType) =>
        (CallbackHandler<T>?)runner.FindHandler(callbackType);
}
