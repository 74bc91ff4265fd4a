/*
 * Stages the giant's entrance on one countdown that falls from 220 to 0. Update first fades the
 * old effects and music, then plays a cue at 160, 130 and 100, and at the end brings the boss,
 * starts its music and removes the buff. The roar and the boss share one position, so the sound
 * and the body come from the same place.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Levels;

/// <summary>The ground shakes, and shakes more, and then something very big roars.</summary>
[AutoBuffDefinition(VanillaBuffNames.Level.theGiantTransition)]
public class TheGiantTransitionBuff(string nsp, string name) : CountdownBuffDefinition(nsp, name, PROP_TIMEOUT, MAX_TIMEOUT)
{
    /// <summary>
    /// The cues are matched by exact value as the count falls, so each must lie below this start to
    /// be reached, and no two may be equal in the switch.
    /// </summary>
    public const int MAX_TIMEOUT = 220;
    public const int STATE_1_TIMEOUT = 160;
    public const int SHAKE_TIMEOUT = 160;
    public const int BIG_SHAKE_TIMEOUT = 130;
    public const int ROAR_TIMEOUT = 100;
    public const int STATE_2_TIMEOUT = 0;

    public static readonly VanillaBuffPropertyMeta<int> PROP_TIMEOUT = new("Timeout");

    private const float BOSS_X = 1400;
    private const float REVENGE_HEALTH = 0.8f;

    protected override void Update(Buff buff, int remaining)
    {
        var level = buff.Level;
        // At exactly 160 both this fade and the first shake below run.
        if (remaining >= STATE_1_TIMEOUT)
        {
            BossStaging.FadeEffects(level, VanillaEffectID.spiritUniverse);
            BossStaging.FadeMusic(level);
        }

        switch (remaining)
        {
            case SHAKE_TIMEOUT:
                level.PlaySound(VanillaSoundID.smallExplosion);
                level.ShakeScreen(5, 0, 5);
                break;
            case BIG_SHAKE_TIMEOUT:
                level.PlaySound(VanillaSoundID.explosion);
                level.PlaySound(VanillaSoundID.giantSpike);
                level.ShakeScreen(15, 0, 30);
                break;
            case ROAR_TIMEOUT:
                level.PlaySound(VanillaSoundID.giantRoar);
                level.ShakeScreen(15, 0, 90);
                level.Spawn(VanillaEffectID.amplifiedRoar, GetBossPosition(level), null);
                break;
            // A range, not one value, so the ending also comes if the count is already below zero.
            case <= STATE_2_TIMEOUT:
                BringBoss(level);
                buff.Remove();
                break;
        }
    }

    private static void BringBoss(LevelEngine level)
    {
        // Only the boss's own setup depends on the spawn; music and progress bar change even when
        // it returns null.
        if (level.Spawn(VanillaBossID.theGiant, GetBossPosition(level), null) is { } boss)
        {
            TheGiant.SetAppear(boss);
            boss.ApplyBuffForBossRevenge(REVENGE_HEALTH);
        }

        BossStaging.PlayMusic(level, VanillaMusicID.mausoleumBoss);
        level.SetSubtrackWeight(0);
        level.SetProgressBarToBoss(VanillaProgressBarID.theGiant);
    }

    private static Vector3 GetBossPosition(LevelEngine level) => new(BOSS_X, 0, level.GetLawnCenterZ());
}
