/*
 * Waits 60 frames, then triggers the level's monster spawners and removes itself.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Levels;

/// <summary>The spawners take a breath before they let anybody out.</summary>
[AutoBuffDefinition(VanillaBuffNames.Level.delayedSpawnerTrigger)]
public class DelayedSpawnerTriggerBuff : BuffDefinition
{
    public const int MAX_TIMEOUT = 60;

    public static readonly VanillaBuffPropertyMeta<FrameTimer> PROP_TIMER = new("Timer");

    /// <summary>
    /// Keeps the level from looking empty of enemies during the wait.
    /// </summary>
    public DelayedSpawnerTriggerBuff(string nsp, string name) : base(nsp, name) =>
        AddModifier(new BooleanModifier(LogicLevelProps.ASSUME_HAS_ENEMIES, true, 0));

    public override void PostAdd(Buff buff)
    {
        base.PostAdd(buff);
        buff.SetProperty(PROP_TIMER, new FrameTimer(MAX_TIMEOUT));
    }

    public override void PostUpdate(Buff buff)
    {
        base.PostUpdate(buff);
        // The update that uses up the timer still returns, so the spawners go off on the next one,
        // the 61st. Without a timer the pattern fails and they go off at once.
        if (buff.GetProperty(PROP_TIMER) is { Expired: false } timer)
        {
            timer.Run();
            return;
        }

        foreach (var spawner in buff.Level.FindEntities(VanillaObstacleID.monsterSpawner))
            MonsterSpawner.Trigger(spawner);
        buff.Remove();
    }
}
