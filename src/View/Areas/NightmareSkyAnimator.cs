using Lumo.Platform.Scenes;

namespace Lumo.View.Areas;

/// <summary>Lets the sky of a bad dream writhe as the scenery's clips say.</summary>
public sealed class NightmareSkyAnimator : Component
{
    public RendererElement? sky;

    /// <summary>Moved by clips.</summary>
    public float warpTime;

    protected override void OnLateFrame(float deltaTime)
    {
        if (!sky.Exists())
            return;
        sky.SetFloat("_WarpTime", warpTime);
        sky.ApplyShaderProperties();
    }
}
