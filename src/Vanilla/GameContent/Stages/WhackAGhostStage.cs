/*
 * A GhostStage that is given glowstone, obsidian and gravity pad as its contraptions.
 */
namespace Lumo.Vanilla.GameContent.Stages;

[AutoStageDefinition(VanillaStageNames.whackAGhost)]
public class WhackAGhostStage(string nsp, string name)
    : GhostStage(nsp, name, VanillaContraptionID.glowstone, VanillaContraptionID.obsidian, VanillaContraptionID.gravityPad);
