namespace Lumo.Engine.Collisions;

/// <summary>A box with a size, pivot and offset of its own, such as a helmet's.</summary>
public sealed class CustomHitbox(Entity entity) : Hitbox(entity)
{
    private Vector3 size;
    private Vector3 pivot;
    private Vector3 offset;

    public override Vector3 GetSize() => size;
    public override Vector3 GetPivot() => pivot;
    public override Vector3 GetOffset() => offset;

    public void SetSize(Vector3 value) => size = value;
    public void SetPivot(Vector3 value) => pivot = value;
    public void SetOffset(Vector3 value) => offset = value;
}
