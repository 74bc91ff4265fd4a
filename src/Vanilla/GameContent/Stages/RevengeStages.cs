namespace Lumo.Vanilla.GameContent.Stages;

[AutoStageDefinition(VanillaStageNames.frankensteinsRevenge)]
public class FrankensteinsRevenge(string nsp, string name) : BossStage(nsp, name, static stage => new FrankensteinStageBehaviour(stage));

[AutoStageDefinition(VanillaStageNames.nightmaresRevenge)]
public class NightmaresRevenge(string nsp, string name) : BossStage(nsp, name, static stage => new NightmareStageBehaviour(stage));

[AutoStageDefinition(VanillaStageNames.withersRevenge)]
public class WithersRevenge(string nsp, string name) : BossStage(nsp, name, static stage => new WitherStageBehaviour(stage));

[AutoStageDefinition(VanillaStageNames.theGiantsRevenge)]
public class TheGiantsRevenge(string nsp, string name) : BossStage(nsp, name, static stage => new GiantStageBehaviour(stage));

[AutoStageDefinition(VanillaStageNames.redDragonsRevenge)]
public class RedDragonsRevenge(string nsp, string name) : BossStage(nsp, name, static stage => new RedDragonStageBehaviour(stage));

[AutoStageDefinition(VanillaStageNames.lockedChestsRevenge)]
public class LockedChestsRevenge(string nsp, string name) : BossStage(nsp, name, static stage => new LockedChestStageBehaviour(stage));

[AutoStageDefinition(VanillaStageNames.castle7)]
public class DazizStage(string nsp, string name) : BossStage(nsp, name, static stage => new DazizStageBehaviour(stage));
