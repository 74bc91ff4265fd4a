namespace Lumo.Vanilla.GameContent.Stages;

[AutoStageDefinition(VanillaStageNames.ship6)]
public class Ship6Stage(string nsp, string name) : UFOBlitzStage(nsp, name);
