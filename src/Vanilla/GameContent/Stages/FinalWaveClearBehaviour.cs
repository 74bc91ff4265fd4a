namespace Lumo.Vanilla.GameContent.Stages;

/// <summary>Once nobody of the last wave is left, the reward drops.</summary>
public class FinalWaveClearBehaviour(StageDefinition stageDef) : StageBehaviour(stageDef)
{
    public override void Update(LevelEngine level)
    {
        base.Update(level);
        if (level.WaveState == VanillaLevelStates.STATE_FINAL_WAVE)
            level.CheckClearUpdate();
    }
}
