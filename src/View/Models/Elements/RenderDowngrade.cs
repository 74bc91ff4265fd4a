using Lumo.Platform.Rendering;
using Lumo.Platform.Scenes;

namespace Lumo.View.Models.Elements;

/// <summary>Lets a camera show its scene in large pixels while it is enabled.</summary>
public sealed class RenderDowngrade : Component
{
    /// <summary>Height in pixels of the picture that is then enlarged.</summary>
    public int lowResHeight = 180;

    protected override void OnEnable() => Object.Get<Camera>()?.CoarseHeight = lowResHeight;
    protected override void OnDisable() => Object.Get<Camera>()?.CoarseHeight = 0;
}
