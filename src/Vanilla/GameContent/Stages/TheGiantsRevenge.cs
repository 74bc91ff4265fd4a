namespace Lumo.Vanilla.GameContent.Stages;

[AutoStageDefinition(VanillaStageNames.theGiantsRevenge)]
public class TheGiantsRevenge(string nsp, string name) : BossStage(nsp, name, static stage => new GiantStageBehaviour(stage));
