namespace Lumo.Vanilla.GameContent.Stages;

/// <summary>A stage with a boss at its end.</summary>
public abstract class BossStage : StageDefinition
{
    protected BossStage(string nsp, string name, Func<StageDefinition, BossStageBehaviour> createBoss) : base(nsp, name)
    {
        AddBehaviour(new WaveStageBehaviour(this));
        AddBehaviour(createBoss(this));
        AddBehaviour(new GemStageBehaviour(this));
        AddBehaviour(new StarshardStageBehaviour(this));
    }
}
