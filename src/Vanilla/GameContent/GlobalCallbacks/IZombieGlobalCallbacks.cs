/*
 * In puzzle levels, adjusts each enemy on its initialization: those with a melee behaviour get the
 * attack booster, and random walking speeds are replaced by a fixed one.
 */
namespace Lumo.Vanilla.GameContent.GlobalCallbacks;

/// <summary>In the puzzle mode enemies all walk at the same pace, and bite ever faster.</summary>
[ModGlobalCallbacks]
public class IZombieGlobalCallbacks : VanillaGlobalCallbacks
{
    public const float ZOMBIE_RANDOM_SPEED = 1.5f;

    public override void Apply(Mod mod) =>
        mod.AddTrigger(LevelCallbacks.POST_ENTITY_INIT, PostEnemyInitCallback, 0, CallbackFilter.Of(EntityTypes.ENEMY));

    private void PostEnemyInitCallback(EntityCallbackParams param, CallbackResult result)
    {
        var enemy = param.entity;
        if (!enemy.Level.IsIZombie())
            return;
        if (enemy.HasBehaviour<EnemyMeleeBehaviour>())
            enemy.AddBuff<IZombieAttackBoosterBuff>();
        // Overwrites the speed in the buffs the enemy has at this moment; an enemy without such a
        // buff keeps its own pace.
        foreach (var buff in enemy.GetBuffs<RandomEnemySpeedBuff>())
            RandomEnemySpeedBuff.SetSpeed(buff, ZOMBIE_RANDOM_SPEED);
    }
}
