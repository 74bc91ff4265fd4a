namespace Lumo.Engine.Collisions;

/// <summary>The entry of one target in a tree.</summary>
public sealed class QuadTreeItem<T> where T : class, IQuadTreeNodeObject
{
    public T Target { get; internal set; } = null!;
    public QuadTreeNode<T> Node { get; internal set; } = null!;

    /// <summary>Where the target is, as far as the tree knows.</summary>
    internal GroundBox Box { get; set; }

    public override string? ToString() => Target.ToString();
}
