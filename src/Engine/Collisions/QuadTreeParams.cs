namespace Lumo.Engine.Collisions;

/// <summary>How a collision system lays out its trees.</summary>
public readonly record struct QuadTreeParams(Rect size, int maxObjects, int collapseObjects, int maxDepth);
