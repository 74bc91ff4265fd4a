using System.Runtime.InteropServices;

namespace Lumo.Engine.Collisions;

/// <summary>One node of a <see cref="QuadTree{T}"/>: a part of the ground with its entries and either no or four children.</summary>
public sealed class QuadTreeNode<T>(QuadTree<T> tree) where T : class, IQuadTreeNodeObject
{
    private readonly List<QuadTreeItem<T>> items = [];
    private readonly List<QuadTreeNode<T>> children = [];
    private Rect bounds;
    private GroundBox reach = GroundBox.Nowhere;
    private int totalTargetCount;
    private int depth;

    public QuadTree<T> Tree { get; } = tree;
    public QuadTreeNode<T>? Parent { get; private set; }

    public Rect GetRect() => bounds;
    public int GetChildCount() => children.Count;
    public QuadTreeNode<T> GetChild(int index) => children[index];

    public override string ToString() => $"[{depth}]{bounds}";

    internal void Init(QuadTreeNode<T>? parent, Rect rect, int depth)
    {
        Parent = parent;
        bounds = rect;
        this.depth = depth;
    }

    internal void Reset()
    {
        RemoveChildren();
        items.Clear();
        Parent = null;
        bounds = default;
        reach = GroundBox.Nowhere;
        totalTargetCount = 0;
        depth = 0;
    }

    /// <summary>The deepest node from here down that contains the rectangle. What fits nowhere stays here.</summary>
    internal QuadTreeNode<T> EvaluateNode(in Rect rect)
    {
        var node = this;
        while (node.GetContainerChild(rect) is { } child)
            node = child;
        return node;
    }

    /// <summary>Whether the search for the rectangle's place comes through this node.</summary>
    internal bool Holds(in Rect rect) =>
        ContainsFully(bounds, rect)
        && rect.X + rect.Width * 0.5f < bounds.X + bounds.Width
        && rect.Y + rect.Height * 0.5f < bounds.Y + bounds.Height;

    internal void Insert(QuadTreeItem<T> item)
    {
        Add(item);
        IncreaseObjectCounter();
        SplitIfPossible();
    }

    internal void Remove(QuadTreeItem<T> item)
    {
        if (!items.Remove(item))
            return;
        DecreaseObjectCounter();
        CollapseIfPossible();
    }

    internal void MoveItemTo(QuadTreeItem<T> item, QuadTreeNode<T> destination)
    {
        if (destination == this || !items.Remove(item))
            return;
        destination.Add(item);
        DecreaseObjectCounter();
        destination.IncreaseObjectCounter();
        CollapseIfPossible();
        destination.SplitIfPossible();
    }

    internal void FindTargetsInRect<TFilter>(GroundBox search, List<T> results, ref TFilter filter)
        where TFilter : struct, IQuadTreeFilter<T>
    {
        foreach (var item in CollectionsMarshal.AsSpan(items))
        {
            if (item.Box.Meets(search) && filter.Accepts(item.Target))
                results.Add(item.Target);
        }
        foreach (var child in CollectionsMarshal.AsSpan(children))
        {
            if (child.reach.Meets(search))
                child.FindTargetsInRect(search, results, ref filter);
        }
    }

    /// <summary>Lets searches find a target of this node that is at the box now, inside or outside of the node's own bounds.</summary>
    internal void ReachOut(GroundBox box)
    {
        for (var node = this; node is not null && !node.reach.Contains(box); node = node.Parent)
            node.reach = node.reach.Include(box);
    }

    /// <summary>Draws the reach in to what is there.</summary>
    internal GroundBox FitReach()
    {
        reach = GroundBox.Nowhere;
        foreach (var item in CollectionsMarshal.AsSpan(items))
            reach = reach.Include(item.Box);
        foreach (var child in CollectionsMarshal.AsSpan(children))
            reach = reach.Include(child.FitReach());
        return reach;
    }

    private static bool ContainsFully(in Rect outer, in Rect inner) =>
        outer.X <= inner.X
        && outer.Y <= inner.Y
        && inner.X + inner.Width <= outer.X + outer.Width
        && inner.Y + inner.Height <= outer.Y + outer.Height;

    private QuadTreeNode<T>? GetContainerChild(in Rect rect)
    {
        if (children.Count == 0)
            return null;
        var index = rect.X + rect.Width * 0.5f >= bounds.X + bounds.Width * 0.5f ? 1 : 0;
        if (rect.Y + rect.Height * 0.5f >= bounds.Y + bounds.Height * 0.5f)
            index += 2;
        var child = children[index];
        return ContainsFully(child.bounds, rect) ? child : null;
    }

    private void Add(QuadTreeItem<T> item)
    {
        items.Add(item);
        item.Node = this;
        ReachOut(item.Box);
    }

    private void IncreaseObjectCounter()
    {
        for (var node = this; node is not null; node = node.Parent)
            node.totalTargetCount++;
    }

    private void DecreaseObjectCounter()
    {
        for (var node = this; node is not null; node = node.Parent)
            node.totalTargetCount--;
    }

    private void SplitIfPossible()
    {
        if (children.Count > 0 || totalTargetCount <= Tree.MaxObjects || depth >= Tree.MaxDepth)
            return;
        CreateChildren();
        SpreadObjectsToChildren();
    }

    private void CreateChildren()
    {
        var width = bounds.Width / 2;
        var height = bounds.Height / 2;
        for (var i = 0; i < 4; i++)
        {
            var rect = new Rect(bounds.X + width * (i & 1), bounds.Y + height * (i >> 1), width, height);
            children.Add(Tree.CreateNode(this, rect, depth + 1));
        }
    }

    private void SpreadObjectsToChildren()
    {
        for (var i = items.Count - 1; i >= 0; i--)
        {
            var item = items[i];
            if (GetContainerChild(item.Target.GetCollisionRect(0)) is not { } child)
                continue;
            child.Add(item);
            child.totalTargetCount++;
            items.RemoveAt(i);
        }
    }

    private void CollapseIfPossible()
    {
        for (var node = this; node is not null; node = node.Parent)
        {
            if (node.children.Count == 0 || node.totalTargetCount > Tree.CollapseObjects)
                continue;
            node.RecycleObjectsFromChildren();
            node.RemoveChildren();
        }
    }

    private void RecycleObjectsFromChildren()
    {
        foreach (var child in children)
        {
            for (var i = child.items.Count - 1; i >= 0; i--)
                Add(child.items[i]);
        }
    }

    private void RemoveChildren()
    {
        foreach (var child in children)
        {
            child.RemoveChildren();
            Tree.ReleaseNode(child);
        }
        children.Clear();
    }
}
