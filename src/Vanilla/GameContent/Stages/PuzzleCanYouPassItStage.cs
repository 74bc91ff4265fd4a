namespace Lumo.Vanilla.GameContent.Stages;

[AutoStageDefinition(VanillaStageNames.puzzleCanYouPassIt)]
public class PuzzleCanYouPassItStage(string nsp, string name) : IZombiePuzzleStage(nsp, name, VanillaIZombieLayoutID.puzzleCanYouPassIt);
