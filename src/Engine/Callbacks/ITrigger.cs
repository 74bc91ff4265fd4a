namespace Lumo.Engine.Callbacks;

/// <summary>One reaction to an event.</summary>
public interface ITrigger
{
    ICallbackType Type { get; }
    /// <summary>Lower values run earlier.</summary>
    int Priority { get; }
}
