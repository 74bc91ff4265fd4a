using Lumo.Platform.Rendering;
using Lumo.Platform.Scenes;

namespace Lumo.Platform.Pointers;

/// <summary>Lets pointers touch the colliders that a camera sees. Derive from it to decide what they may touch now.</summary>
public class ColliderRaycaster : Component, IPointerRaycaster
{
    /// <summary>How far from the pointer things are touched, in scene units.</summary>
    protected float castRadius;

    private readonly List<SceneCollider> found = [];

    /// <summary>The camera that is looked through; the one on its object where none is named.</summary>
    public Camera? Camera { get; set; }

    /// <summary>A bit for each layer that can be touched.</summary>
    public int EventMask { get; set; } = ~0;

    /// <summary>The camera in use.</summary>
    protected Camera? EventCamera => Camera ?? Object.Get<Camera>();

    public void Raycast(PointerEvent pointer, List<PointerHit> hits)
    {
        if (EventCamera is not { IsActiveAndEnabled: true } camera || !camera.View.Pixels.Contains(pointer.Position))
            return;
        var point = camera.View.ScreenToWorld(pointer.Position);
        found.Clear();
        Tree.Share<ColliderSpace>().Find(point, castRadius, found, EventMask);
        foreach (var collider in found)
        {
            var place = new PointerHit(collider.Object, this, camera, collider.ClosestPoint(point), pointer.Position) { Layer = collider.Layer };
            if (GetHit(collider, place, pointer) is { } hit)
                hits.Add(hit);
        }
    }

    /// <summary>Asked for each collider that is touched: gives the hit, changed perhaps, or null where the pointer goes through.</summary>
    protected virtual PointerHit? GetHit(SceneCollider collider, PointerHit hit, PointerEvent pointer) => hit;

    protected override void OnEnable() => Tree.Share<PointerSystem>().Add(this);
    protected override void OnDisable() => Tree.Share<PointerSystem>().Remove(this);
}
