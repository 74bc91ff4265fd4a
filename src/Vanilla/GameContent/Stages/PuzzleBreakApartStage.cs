namespace Lumo.Vanilla.GameContent.Stages;

[AutoStageDefinition(VanillaStageNames.puzzleBreakApart)]
public class PuzzleBreakApartStage(string nsp, string name) : IZombiePuzzleStage(nsp, name, VanillaIZombieLayoutID.puzzleBreakApart);
