namespace Lumo.Engine.Callbacks;

/// <summary>Runs events, by <see cref="CallbackRunnerExt"/>.</summary>
public interface ICallbackRunner
{
    /// <summary>The triggers of an event, or null when it never had any.</summary>
    ICallbackHandler? FindHandler(ICallbackType type);
}
