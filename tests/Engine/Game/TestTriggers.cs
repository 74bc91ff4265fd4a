/*
 * Maps a level's trigger calls onto the callbacks kept by CallbackSystem.
 */
namespace Lumo.Engine.Tests.Game;

public sealed class TestTriggers : CallbackSystem, IGameTriggerSystem
{
    public void AddTrigger(ITrigger trigger) => AddCallback(trigger);
    public bool RemoveTrigger(ITrigger trigger) => RemoveCallback(trigger);
}
