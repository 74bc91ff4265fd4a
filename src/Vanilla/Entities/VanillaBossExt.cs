/*
 * Holds what bosses share: the buff for the boss revenge mode, and a roar that works on hostile
 * plants and enemies.
 */
namespace Lumo.Vanilla.Entities;

public static class VanillaBossExt
{
    public static void ApplyBuffForBossRevenge(this Entity boss, float healthMultiplier)
    {
        if (boss.Level.IsBossRevenge())
            boss.AddBuff(VanillaBuffID.Boss.bossRevenge).SetProperty(BossRevengeBuff.PROP_HEALTH_MULTIPLIER, healthMultiplier);
    }

    /// <summary>
    /// Asks the boss's buff and not the level, so it turns true only once the buff has been added.
    /// </summary>
    public static bool IsBossRevengeVersion(this Entity boss) => boss.HasBuff(VanillaBuffID.Boss.bossRevenge);

    /// <summary>
    /// The "or" belongs to the type pattern, so hostility and CanDeactive are demanded of plants
    /// and enemies alike.
    /// </summary>
    public static bool CanBossRoarStun(this Entity boss, Entity target) =>
        target.Type is EntityTypes.PLANT or EntityTypes.ENEMY && target.IsHostile(boss) && target.CanDeactive();

    /// <summary>Stuns all who hear it. Note blocks are charged by it, lightning orbs do not care.</summary>
    public static void BossRoar(this Entity boss, int stunTime)
    {
        foreach (var target in boss.Level.FindEntities(other => boss.CanBossRoarStun(other)))
        {
            if (target.IsEntityOf(VanillaContraptionID.lightningOrb))
                continue;
            if (!target.IsEntityOf(VanillaContraptionID.noteBlock))
            {
                target.Stun(stunTime);
                continue;
            }

            // A charged note block is left alone, so a second roar neither stacks the buff nor
            // repeats the sound.
            if (target.HasBuff<NoteBlockChargedBuff>())
                continue;
            target.AddBuff<NoteBlockChargedBuff>();
            target.PlaySound(VanillaSoundID.growBig);
        }
    }
}
