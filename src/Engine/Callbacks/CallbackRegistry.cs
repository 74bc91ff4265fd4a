/*
 * Collects triggers first, then registers or removes them together, in the order they were added
 * here.
 */
namespace Lumo.Engine.Callbacks;

/// <summary>A group of triggers that comes and goes as a whole.</summary>
public class CallbackRegistry(IGameTriggerSystem triggerSystem)
{
    protected readonly List<ITrigger> triggers = [];

    public IGameTriggerSystem Triggers { get; } = triggerSystem;

    /// <summary>
    /// Only collects: the trigger is not registered before ApplyCallbacks runs.
    /// </summary>
    public void AddTrigger(ITrigger trigger) => triggers.Add(trigger);

    public void ApplyCallbacks()
    {
        foreach (var trigger in triggers)
            Triggers.AddTrigger(trigger);
    }

    public void RevertCallbacks()
    {
        foreach (var trigger in triggers)
            Triggers.RemoveTrigger(trigger);
    }
}
