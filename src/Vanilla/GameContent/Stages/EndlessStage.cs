namespace Lumo.Vanilla.GameContent.Stages;

/// <summary>Round after round, until somebody reaches the house.</summary>
public class EndlessStage : StageDefinition
{
    public EndlessStage(string nsp, string name) : base(nsp, name)
    {
        AddBehaviour(new WaveStageBehaviour(this) { HasFinalWave = false });
        AddBehaviour(new EndlessStageBehaviour(this));
        AddBehaviour(new GemStageBehaviour(this));
        AddBehaviour(new StarshardStageBehaviour(this));
    }
}
