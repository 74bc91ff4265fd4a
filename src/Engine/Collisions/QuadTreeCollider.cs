namespace Lumo.Engine.Collisions;

/// <summary>The tree of all colliders of one entity type.</summary>
public sealed class QuadTreeCollider(Rect size, int maxObjects, int collapseObjects, int maxDepth)
    : QuadTree<BuiltinCollisionCollider>(size, maxObjects, collapseObjects, maxDepth);
