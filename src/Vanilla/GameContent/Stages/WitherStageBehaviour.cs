/*
 * Fills in the phases of a boss stage for the wither: an omen with each wave, the transition after
 * the final wave, the fight, and the ending. Each override calls its base first and then hands
 * over to a shared helper with the wither's own buff or ID.
 */
namespace Lumo.Vanilla.GameContent.Stages;

/// <summary>Twilight over the castle, and what is summoned in it.</summary>
public class WitherStageBehaviour(StageDefinition stageDef) : BossStageBehaviour(stageDef)
{
    private static readonly Vector3 twilightPosition = new(620, 0, 300);

    public override void PostWave(LevelEngine level, int wave)
    {
        base.PostWave(level, wave);
        SpawnOmen(level, wave, VanillaEffectID.castleTwilight, twilightPosition);
    }

    protected override void AfterFinalWaveUpdate(LevelEngine level)
    {
        base.AfterFinalWaveUpdate(level);
        StartBossTransitionUpdate<WitherTransitionBuff>(level);
    }

    protected override void BossFightWaveUpdate(LevelEngine level)
    {
        base.BossFightWaveUpdate(level);
        // The fight lasts as long as FightUpdate returns true; the first false moves the level to
        // the state after the boss.
        if (!FightUpdate(level))
            StartAfterBossState(level, VanillaBossID.wither);
    }

    protected override void AfterBossWaveUpdate(LevelEngine level)
    {
        base.AfterBossWaveUpdate(level);
        EndingUpdate<WitherClearedBuff>(level, IsHostileBoss);
    }
}
