namespace Lumo.Vanilla.GameContent.Stages;

[AutoStageDefinition(VanillaStageNames.frankensteinsRevenge)]
public class FrankensteinsRevenge(string nsp, string name) : BossStage(nsp, name, static stage => new FrankensteinStageBehaviour(stage));
