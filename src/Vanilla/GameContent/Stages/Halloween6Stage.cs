namespace Lumo.Vanilla.GameContent.Stages;

[AutoStageDefinition(VanillaStageNames.halloween6)]
public class Halloween6Stage(string nsp, string name)
    : GhostStage(nsp, name, VanillaContraptionID.glowstone, VanillaContraptionID.obsidian, VanillaContraptionID.punchton);
