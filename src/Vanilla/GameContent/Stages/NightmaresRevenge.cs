namespace Lumo.Vanilla.GameContent.Stages;

[AutoStageDefinition(VanillaStageNames.nightmaresRevenge)]
public class NightmaresRevenge(string nsp, string name) : BossStage(nsp, name, static stage => new NightmareStageBehaviour(stage));
