namespace Lumo.Engine.Collisions;

/// <summary>Something that a <see cref="QuadTree{T}"/> can hold: it knows its own rectangle on the ground.</summary>
public interface IQuadTreeNodeObject : IEquatable<IQuadTreeNodeObject>
{
    /// <summary>The rectangle now (rewind 0), one tick ago (1), or in between.</summary>
    Rect GetCollisionRect(float rewind);
}
