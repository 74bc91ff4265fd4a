namespace Lumo.Vanilla.GameContent.Stages;

[AutoStageDefinition(VanillaStageNames.dream6)]
public class Dream6Stage(string nsp, string name) : BreakoutStage(nsp, name);
