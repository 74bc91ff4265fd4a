namespace Lumo.Engine.Collisions;

/// <summary>The recipe of an extra collider, such as an armor's.</summary>
public readonly record struct ColliderConstructor(string name, NamespaceID? armorSlot, Vector3 size, Vector3 offset, Vector3 pivot);
