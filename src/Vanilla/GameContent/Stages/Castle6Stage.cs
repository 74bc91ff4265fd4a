namespace Lumo.Vanilla.GameContent.Stages;

[AutoStageDefinition(VanillaStageNames.castle6)]
public class Castle6Stage(string nsp, string name) : LittleZombieStage(nsp, name);
