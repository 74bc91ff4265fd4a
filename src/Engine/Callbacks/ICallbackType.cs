namespace Lumo.Engine.Callbacks;

/// <summary>The identity of one event: two types are the same event only if they are the same object.</summary>
public interface ICallbackType
{
    /// <summary>Its own among all events of this process, from 0 up.</summary>
    int Number { get; }

    ICallbackHandler CreateHandler();
}
