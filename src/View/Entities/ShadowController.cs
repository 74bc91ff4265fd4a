using Lumo.Platform.Rendering;
using Lumo.Platform.Scenes;

namespace Lumo.View.Entities;

/// <summary>The shadow of an entity on the ground.</summary>
public sealed class ShadowController : Component
{
    public SpriteRenderer? shadowRenderer;

    public void SetAlpha(float value) => shadowRenderer?.Color = shadowRenderer.Color with { A = value };
}
