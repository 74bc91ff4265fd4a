namespace Lumo.Vanilla.GameContent.Stages;

[AutoStageDefinition(VanillaStageNames.puzzleIZombieEndless2)]
public class PuzzleIZombieEndless2Stage : StageDefinition
{
    public PuzzleIZombieEndless2Stage(string nsp, string name) : base(nsp, name) => AddBehaviour(new IZombieEndless2Behaviour(this));
}
