namespace Lumo.Vanilla.GameContent.Stages;

[AutoStageDefinition(VanillaStageNames.puzzleQuillfen)]
public class PuzzleQuillfenStage(string nsp, string name) : IZombiePuzzleStage(nsp, name, VanillaIZombieLayoutID.puzzleQuillfen);
