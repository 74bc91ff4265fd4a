namespace Lumo.Engine.Callbacks;

/// <summary>The identity of one event: two types are the same event only if they are the same object.</summary>
public interface ICallbackType
{
    ICallbackHandler CreateHandler();
}
