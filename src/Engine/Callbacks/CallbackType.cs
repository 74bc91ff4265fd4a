namespace Lumo.Engine.Callbacks;

/// <summary>An event, typed by the record of arguments it hands to its triggers. Declared once, in a static callback table.</summary>
public class CallbackType<T> : ICallbackType
{
    public int Number { get; } = CallbackNumbers.Next();

    public ICallbackHandler CreateHandler() => new CallbackHandler<T>();
}
