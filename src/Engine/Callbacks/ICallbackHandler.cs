namespace Lumo.Engine.Callbacks;

/// <summary>The triggers of one event.</summary>
public interface ICallbackHandler
{
    void AddTrigger(ITrigger trigger);
    bool RemoveTrigger(ITrigger trigger);
}
