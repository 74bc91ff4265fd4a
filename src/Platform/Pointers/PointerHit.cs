using Lumo.Platform.Rendering;
using Lumo.Platform.Scenes;

namespace Lumo.Platform.Pointers;

/// <summary>Something that lies under a pointer. What is drawn on top comes first; who looks for hits may say otherwise.</summary>
public readonly record struct PointerHit(SceneObject Object, IPointerRaycaster Raycaster, Camera? Camera, Vector2 WorldPosition, Vector2 ScreenPosition)
{
    /// <summary>The order in which it is drawn.</summary>
    public DrawOrder Order { get; init; } = DrawOrder.Of(Object);

    /// <summary>The layer of a collider; -1 for all else.</summary>
    public int Layer { get; init; } = -1;

    public bool IsValid => Object is { IsDestroyed: false };
}
