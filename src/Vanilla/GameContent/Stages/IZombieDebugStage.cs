namespace Lumo.Vanilla.GameContent.Stages;

[AutoStageDefinition(VanillaStageNames.iZombieDebug)]
public class IZombieDebugStage(string nsp, string name) : IZombiePuzzleStage(nsp, name, VanillaIZombieLayoutID.iZombieDebug);
