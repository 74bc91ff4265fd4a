using Lumo.Platform.Scenes;
using Lumo.Platform.Widgets;

namespace Lumo.View.Artifacts;

/// <summary>Greys and brightens a picture, by values that animations move.</summary>
public sealed class ArtifactShaderController : Component
{
    public Graphic? graphic;

    /// <summary>How much of the colours is lost, 0 to 1.</summary>
    public float grayscale;

    /// <summary>How far towards white, 0 to 1.</summary>
    public float brighten;

    protected override void OnLateFrame(float deltaTime)
    {
        if (graphic is not null)
            (graphic.Grey, graphic.Brightness) = (grayscale, 1 + brighten);
    }

    protected override void OnDisable()
    {
        if (graphic is not null)
            (graphic.Grey, graphic.Brightness) = (0, 1);
    }
}
