namespace Lumo.Vanilla.GameContent.Stages;

[AutoStageDefinition(VanillaStageNames.ship11)]
public class Ship11Stage(string nsp, string name) : ChapterFinale(nsp, name, static stage => new RedDragonStageBehaviour(stage));
