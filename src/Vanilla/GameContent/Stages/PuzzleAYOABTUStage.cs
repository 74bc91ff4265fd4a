namespace Lumo.Vanilla.GameContent.Stages;

[AutoStageDefinition(VanillaStageNames.puzzleAllYourObservesAreBelongToUs)]
public class PuzzleAYOABTUStage(string nsp, string name) : IZombiePuzzleStage(nsp, name, VanillaIZombieLayoutID.puzzleAllYourObservesAreBelongToUs);
