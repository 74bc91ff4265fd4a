/*
 * Puts the stage together from six behaviours: the opening flying object, the waves, the clearing
 * of the final wave, gems, starshards and the conveyor.
 */
namespace Lumo.Vanilla.GameContent.Stages;

/// <summary>Every wave brings flying objects.</summary>
[AutoStageDefinition(VanillaStageNames.ufoBlitz)]
public class UFOBlitzStage : StageDefinition
{
    public UFOBlitzStage(string nsp, string name) : base(nsp, name)
    {
        AddBehaviour(new UFOBlitzStageBehaviour(this));
        AddBehaviour(new WaveStageBehaviour(this));
        AddBehaviour(new FinalWaveClearBehaviour(this));
        AddBehaviour(new GemStageBehaviour(this));
        AddBehaviour(new StarshardStageBehaviour(this));
        AddBehaviour(new ConveyorStageBehaviour(this));
    }
}
