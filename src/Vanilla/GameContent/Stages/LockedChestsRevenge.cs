namespace Lumo.Vanilla.GameContent.Stages;

[AutoStageDefinition(VanillaStageNames.lockedChestsRevenge)]
public class LockedChestsRevenge(string nsp, string name) : BossStage(nsp, name, static stage => new LockedChestStageBehaviour(stage));
