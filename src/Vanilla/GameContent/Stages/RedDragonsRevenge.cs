namespace Lumo.Vanilla.GameContent.Stages;

[AutoStageDefinition(VanillaStageNames.redDragonsRevenge)]
public class RedDragonsRevenge(string nsp, string name) : BossStage(nsp, name, static stage => new RedDragonStageBehaviour(stage));
