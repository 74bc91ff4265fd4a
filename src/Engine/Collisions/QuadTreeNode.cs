/*
 * Stores the entries that fit none of its children and leads inserts, moves and searches through
 * the tree. QuadTree picks a node with EvaluateNode, then calls Insert or MoveItemTo, which keep
 * the counts up to the root and split or collapse nodes as these change. Placement goes by the
 * fixed area, but searches go by Reach, which grows with the targets and starts empty in each
 * round. Nodes come from the tree's pool and return to it on collapse.
 */
using System.Runtime.InteropServices;

namespace Lumo.Engine.Collisions;

/// <summary>One node of a <see cref="QuadTree{T}"/>: a part of the ground with its entries and either no or four children.</summary>
public sealed class QuadTreeNode<T>(QuadTree<T> tree) where T : class, IQuadTreeNodeObject
{
    private readonly List<QuadTreeItem<T>> items = [];
    private readonly List<QuadTreeNode<T>> children = [];
    private Rect bounds;
    private GroundBox area;
    private GroundBox reach;
    private int reachRound;
    /// <summary>
    /// Counts the entries here and in all nodes below, so in a leaf it equals items.Count.
    /// </summary>
    private int totalTargetCount;
    private int depth;

    public QuadTree<T> Tree { get; } = tree;
    public QuadTreeNode<T>? Parent { get; private set; }

    /// <summary>Around all targets from here down that were there in this round.</summary>
    private GroundBox Reach
    {
        get => reachRound == Tree.Round ? reach : GroundBox.Nowhere;
        set => (reach, reachRound) = (value, Tree.Round);
    }

    public Rect GetRect() => bounds;
    public int GetChildCount() => children.Count;
    public QuadTreeNode<T> GetChild(int index) => children[index];

    public override string ToString() => $"[{depth}]{bounds}";

    internal void Init(QuadTreeNode<T>? parent, Rect rect, int depth)
    {
        Parent = parent;
        bounds = rect;
        area = new GroundBox(rect);
        this.depth = depth;
    }

    internal void Reset()
    {
        RemoveChildren();
        items.Clear();
        Parent = null;
        bounds = default;
        area = default;
        // Rounds start at 1, so 0 never matches and the old reach reads as Nowhere.
        reachRound = 0;
        totalTargetCount = 0;
        depth = 0;
    }

    /// <summary>The deepest node from here down that contains the box. What fits nowhere stays here.</summary>
    internal QuadTreeNode<T> EvaluateNode(GroundBox box)
    {
        var node = this;
        while (node.GetContainerChild(box) is { } child)
            node = child;
        return node;
    }

    /// <summary>Whether the search for the box's place comes through this node.</summary>
    internal bool Holds(GroundBox box) =>
        area.Contains(box) && box.CenterX < bounds.X + bounds.Width && box.CenterY < bounds.Y + bounds.Height;

    internal void Insert(QuadTreeItem<T> item)
    {
        // The count must include the new entry before the split is weighed: with MaxObjects 4, the
        // fifth entry splits a leaf.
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
        // Must come after both counts are settled. With CollapseObjects 4, a common ancestor of 5
        // entries stands at 4 between the two steps; collapsing then would release the destination
        // while the entry lies in it.
        CollapseIfPossible();
        destination.SplitIfPossible();
    }

    internal void FindTargetsInRect<TFilter>(GroundBox search, List<T> results, ref TFilter filter)
        where TFilter : struct, IQuadTreeFilter<T>
    {
        // A span does not notice changes to its list, so a filter must not insert or remove
        // targets during the search.
        foreach (var item in CollectionsMarshal.AsSpan(items))
        {
            if (item.Box.Meets(search) && filter.Accepts(item.Target))
                results.Add(item.Target);
        }
        foreach (var child in CollectionsMarshal.AsSpan(children))
        {
            // Asks for the reach and not the area, or a target that has moved out of its node
            // since the last update would be missed.
            if (child.Reach.Meets(search))
                child.FindTargetsInRect(search, results, ref filter);
        }
    }

    /// <summary>Lets searches find a target of this node that is at the box now, inside or outside of the node's own bounds.</summary>
    internal void ReachOut(GroundBox box)
    {
        // A parent's reach holds those of its children in the same round, so the climb can stop at
        // the first node that already contains the box.
        for (var node = this; node is not null && !node.Reach.Contains(box); node = node.Parent)
            node.Reach = node.Reach.Include(box);
    }

    private QuadTreeNode<T>? GetContainerChild(GroundBox box)
    {
        if (children.Count == 0)
            return null;
        // Only the quarter with the box's centre can contain it. In an area from 0 to 100, a
        // centre of (60, 20) gives index 1; a box from 45 to 75 in X crosses the line at 50 and
        // stays here. A centre right on the line goes to the higher side, which is why Holds
        // leaves out its far edges.
        var index = (box.CenterX >= area.CenterX ? 1 : 0) + (box.CenterY >= area.CenterY ? 2 : 0);
        return children[index].area.Contains(box) ? children[index] : null;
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
            // Bit 0 of the index chooses the half in X and bit 1 the half in Y, as
            // GetContainerChild expects.
            var rect = new Rect(bounds.X + width * (i & 1), bounds.Y + height * (i >> 1), width, height);
            children.Add(Tree.CreateNode(this, rect, depth + 1));
        }
    }

    private void SpreadObjectsToChildren()
    {
        // Runs backwards so that RemoveAt shifts only entries already looked at.
        for (var i = items.Count - 1; i >= 0; i--)
        {
            var item = items[i];
            if (GetContainerChild(item.Box) is not { } child)
                continue;
            child.Add(item);
            // Only the child's count rises, since this node and those above have counted the entry
            // already.
            child.totalTargetCount++;
            items.RemoveAt(i);
        }
    }

    private void CollapseIfPossible()
    {
        // A parent counts at least as many as its child, so the first node above the limit ends
        // the climb.
        for (var node = this; node is not null && node.totalTargetCount <= Tree.CollapseObjects; node = node.Parent)
        {
            node.RecycleObjectsFromChildren();
            node.RemoveChildren();
        }
    }

    private void RecycleObjectsFromChildren()
    {
        // One level is enough while CollapseObjects does not exceed MaxObjects: a child that is
        // still split would hold more than the limit, and so would this node. Counts stay as they
        // are, because they covered these entries before.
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
            // Works from the bottom up, so the whole subtree returns to the pool. Releasing a
            // child also resets it, which empties the item list that was copied from.
            child.RemoveChildren();
            Tree.ReleaseNode(child);
        }
        children.Clear();
    }
}
