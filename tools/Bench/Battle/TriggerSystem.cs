namespace Lumo.Bench.Battle;

/// <summary>Stands in for the game, which runs the callbacks of all levels.</summary>
internal sealed class TriggerSystem : CallbackSystem, IGameTriggerSystem
{
    public void AddTrigger(ITrigger trigger) => AddCallback(trigger);
    public bool RemoveTrigger(ITrigger trigger) => RemoveCallback(trigger);
}
