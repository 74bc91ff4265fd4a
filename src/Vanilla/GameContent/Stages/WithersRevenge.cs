/*
 * A boss stage that gets its course from WitherStageBehaviour, created by the factory.
 */
namespace Lumo.Vanilla.GameContent.Stages;

[AutoStageDefinition(VanillaStageNames.withersRevenge)]
public class WithersRevenge(string nsp, string name) : BossStage(nsp, name, static stage => new WitherStageBehaviour(stage));
