/*
 * Ties one named box of the physics to an entity and measures it after that entity. Init comes
 * first, as it sets the entity and the layer; SetMain or SetCustom then chooses where the size
 * comes from. Neither touches the box, so UpdateEntitySize has to follow them. ResetCollider
 * restores mode, switch and contacts, while name and entity stay until the next Init.
 */
using Lumo.Platform.Physics;
using Lumo.Platform.Scenes;

namespace Lumo.Collision;

/// <summary>One named collider of an entity, as a box of the physics.</summary>
public sealed partial class KorvexEntityCollider : Component, IEntityCollider
{
    /// <summary>
    /// Pivots are fractions of the size, so this one leaves the box centred.
    /// </summary>
    private static readonly Vector3 middle = new(0.5f, 0.5f, 0.5f);

    private ColliderUpdateMode updateMode;
    private Vector3 customSize;
    private Vector3 customOffset;
    private Vector3 customPivot = middle;
    private TriggerBox? physicsBox;

    bool IEntityCollider.Enabled => IsSwitchedOn;

    public string Name { get; private set; } = string.Empty;
    public Entity Entity { get; private set; } = null!;
    public NamespaceID? ArmorSlot { get; private set; }

    /// <summary>Its own switch in the rules.</summary>
    public bool IsSwitchedOn { get; private set; } = true;

    private TriggerBox Box => physicsBox ??= Object.Get<TriggerBox>()!;

    public void Init(Entity entity, string name)
    {
        if (string.IsNullOrEmpty(name))
            throw new ArgumentException("The name of an EntityCollider cannot be null or empty.");
        Entity = entity;
        Name = Object.Name = name;
        // Set with each Init, since a collider used again may now belong to an entity of another
        // type.
        Box.Layer = KorvexCollisionHelper.ToObjectLayer(entity.Type);
    }

    public void SetMain()
    {
        (ArmorSlot, updateMode) = (null, ColliderUpdateMode.Main);
        (customSize, customOffset, customPivot) = (Vector3.Zero, Vector3.Zero, middle);
    }

    public void SetCustom(ColliderConstructor constructor)
    {
        (ArmorSlot, updateMode) = (constructor.armorSlot, ColliderUpdateMode.Custom);
        (customSize, customOffset, customPivot) = (constructor.size, constructor.offset, constructor.pivot);
    }

    /// <summary>Ready for another entity.</summary>
    public void ResetCollider()
    {
        // Without this, a collider that was switched off would still be off for its next entity.
        SetEnabled(true);
        SetMain();
        ForgetContacts();
    }

    public void UpdateEntitySize()
    {
        // The main collider asks the entity each time and so follows its changes; in any other
        // mode the stored values count.
        var (size, pivot, offset) = updateMode == ColliderUpdateMode.Main
            ? (Entity.GetSize(), Entity.GetBoundsPivot(), Vector3.Zero)
            : (customSize, customPivot, customOffset);
        var scale = Entity.GetFinalScale();
        // The centre moves from the pivot to the middle of the box. With a height of 2, a pivot of
        // 0, no offset and a scale of 1, it lies at 2 * (0.5 - 0) = 1, so the box reaches from 0
        // to 2.
        Box.Center = Vector3.Scale(scale, offset + Vector3.Scale(size, middle - pivot));
        var scaled = Vector3.Scale(size, scale);
        // A negative scale mirrors the centre above, but the extents have to stay positive.
        Box.Size = new Vector3(MathF.Abs(scaled.X), MathF.Abs(scaled.Y), MathF.Abs(scaled.Z));
    }

    public EntityColliderReference ToReference() => new(Entity.ID, Name);
    public Bounds GetBoundingBox() => Box.Bounds;
    public bool CheckBox(Vector3 center, Vector3 size) => Geometry.IntersectsOptimized(Box.Bounds, Bounds.FromSize(center, size));
    public bool CheckSphere(Vector3 center, float radius) => Geometry.CollideBetweenCubeAndSphere(Box.Bounds, center, radius);
    public bool CheckCapsule(Vector3 pos1, Vector3 pos2, float radius) => Geometry.CollideBetweenCubeAndCapsule(new Capsule(pos1, pos2, radius), Box.Bounds);

    /// <summary>
    /// The switch and the physics box are set together, so that saving and IEntityCollider.Enabled
    /// tell what the box does.
    /// </summary>
    public void SetEnabled(bool enabled) => Box.Enabled = IsSwitchedOn = enabled;

    public SerializableKorvexEntityCollider ToSerializable() => new()
    {
        name = Name,
        enabled = IsSwitchedOn,
        armorSlot = ArmorSlot,
        collisionList = [.. collisionList.Select(static collision => collision.ToSerializable())],
        updateMode = (int)updateMode,
        customSize = customSize,
        customOffset = customOffset,
        customPivot = customPivot,
    };

    /// <summary>
    /// Restores neither the box's size nor the contacts: KorvexCollisionEntity measures afterwards,
    /// and LoadCollisions follows once all colliders exist.
    /// </summary>
    public void LoadFromSerializable(Entity entity, SerializableKorvexEntityCollider saved)
    {
        // Contacts, references and removal go by name, so a collider without one is refused.
        if (string.IsNullOrEmpty(saved.name))
            throw new MissingSerializeDataException("Missing serialization property KorvexEntityCollider.Name.");
        Init(entity, saved.name);
        (ArmorSlot, updateMode) = (saved.armorSlot, (ColliderUpdateMode)saved.updateMode);
        (customSize, customOffset, customPivot) = (saved.customSize, saved.customOffset, saved.customPivot);
        SetEnabled(saved.enabled);
    }
}
