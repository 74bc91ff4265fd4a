/*
 * Copies the state of each artifact slot into the UI preset anew on each call, so no change has to
 * be reported. Slots may be empty, and then get blank or neutral values.
 */
using System.Globalization;

namespace Lumo.Levels;

// The artifacts that are at work, as they are seen.
public sealed partial class LevelController
{
    private ArtifactComponent artifacts = null!;

    private void UpdateArtifacts()
    {
        var preset = GetUIPreset();
        preset.SetArtifactCount(artifacts.GetSlotCount());
        for (var i = 0; i < artifacts.GetSlotCount(); i++)
        {
            var artifact = artifacts.GetArtifactAt(i);
            preset.SetArtifactIcon(i, Main.GetFinalSprite(artifact?.Definition.GetSpriteReference()));
            preset.SetArtifactNumber(i, artifact is null ? string.Empty : GetNumberText(artifact));
            preset.SetArtifactGrayscale(i, artifact?.IsInactive() ?? false);
            preset.SetArtifactGlowing(i, artifact?.GetGlowing() ?? false);
        }
    }

    /// <summary>
    /// Text of its own wins over the number. Without it, 0 is shown as "0", while a negative number
    /// shows nothing.
    /// </summary>
    private static string GetNumberText(Artifact artifact) =>
        artifact.GetDisplayText() is { Length: > 0 } text ? text
        : artifact.GetNumber() is >= 0 and var number ? number.ToString(CultureInfo.InvariantCulture)
        : string.Empty;
}
