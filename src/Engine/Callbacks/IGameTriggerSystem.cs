namespace Lumo.Engine.Callbacks;

/// <summary>Runs events, and registers the triggers that react to them.</summary>
public interface IGameTriggerSystem : ICallbackRunner
{
    void AddTrigger(ITrigger trigger);
    bool RemoveTrigger(ITrigger trigger);
}
