namespace Lumo.Vanilla.GameContent.Stages;

/// <summary>An ordinary day: beat all waves, then collect the reward.</summary>
public class ClassicStage : StageDefinition
{
    public ClassicStage(string nsp, string name) : base(nsp, name)
    {
        AddBehaviour(new WaveStageBehaviour(this));
        AddBehaviour(new FinalWaveClearBehaviour(this));
        AddBehaviour(new GemStageBehaviour(this));
        AddBehaviour(new StarshardStageBehaviour(this));
    }
}
