namespace Lumo.Vanilla.GameContent.Stages;

[AutoStageDefinition(VanillaStageNames.puzzleAbsoluteDefense)]
public class PuzzleAbsoluteDefenseStage(string nsp, string name) : IZombiePuzzleStage(nsp, name, VanillaIZombieLayoutID.puzzleAbsoluteDefense);
