using System.Globalization;

namespace Lumo.Levels.Parts;

// The artifacts that are at work.
public sealed partial class LevelHUD
{
    private void UpdateArtifacts()
    {
        Preset.SetArtifactCount(Level.GetArtifactSlotCount());
        for (var i = 0; i < Level.GetArtifactSlotCount(); i++)
        {
            var artifact = Level.GetArtifactAt(i);
            Preset.SetArtifactIcon(i, Main.GetFinalSprite(artifact?.Definition.GetSpriteReference()));
            Preset.SetArtifactNumber(i, artifact is null ? string.Empty : GetNumberText(artifact));
            Preset.SetArtifactGrayscale(i, artifact?.IsInactive() ?? false);
            Preset.SetArtifactGlowing(i, artifact?.GetGlowing() ?? false);
        }
    }

    private static string GetNumberText(Artifact artifact) =>
        artifact.GetDisplayText() is { Length: > 0 } text ? text
        : artifact.GetNumber() is >= 0 and var number ? number.ToString(CultureInfo.InvariantCulture)
        : string.Empty;

    private void UI_OnArtifactPointerEnterCallback(int index)
    {
        if (Controller.HasEngine() && Level.GetArtifactAt(index) is { } artifact && Preset.GetArtifactAt(index) is { } item)
            Controller.ShowTooltip(new ArtifactTooltipSource(Controller, artifact.Definition.GetID(), item));
    }

    private void UI_OnArtifactPointerExitCallback(int index) => Controller.HideTooltip();

    private sealed class ArtifactTooltipSource(LevelController controller, NamespaceID id, ITooltipTarget target) : LevelTooltipSource(controller)
    {
        public override ITooltipTarget GetTarget() => target;
        public override TooltipContent GetContent() =>
            new(Main.ResourceManager.GetArtifactName(id), string.Empty, Main.ResourceManager.GetArtifactTooltip(id));
    }
}
