using Lumo.Platform.Scenes;

namespace Lumo.Platform.Physics;

/// <summary>An upright box in space that tells what it overlaps, and holds nothing back.</summary>
public sealed class TriggerBox : Component
{
    /// <summary>Which of the 32 layers it lies on.</summary>
    public int Layer { get; set; }

    /// <summary>Where its middle lies from the object.</summary>
    public Vector3 Center { get; set; }
    public Vector3 Size { get; set; } = Vector3.One;

    public Bounds Bounds => Bounds.FromSize(Object.Position + Center, Size);

    /// <summary>With each step, for each box that it overlaps.</summary>
    public event Action<TriggerBox>? Stays;

    internal void Tell(TriggerBox other) => Stays?.Invoke(other);

    protected override void OnEnable() => Tree.Share<PhysicsSpace>().Boxes.Add(this);
    protected override void OnDisable() => Tree.Share<PhysicsSpace>().Boxes.Remove(this);
}
