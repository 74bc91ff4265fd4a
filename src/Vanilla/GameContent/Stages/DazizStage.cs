namespace Lumo.Vanilla.GameContent.Stages;

[AutoStageDefinition(VanillaStageNames.castle7)]
public class DazizStage(string nsp, string name) : BossStage(nsp, name, static stage => new DazizStageBehaviour(stage));
