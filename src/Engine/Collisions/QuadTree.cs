using System.Runtime.InteropServices;

namespace Lumo.Engine.Collisions;

/// <summary>
/// A quad tree over the ground. Targets lie in the deepest node that contained them at the last <see cref="Update"/>. Those that have
/// moved since are found as well: whoever moves a target says so with <see cref="Refresh"/>, and the node reaches out after it.
/// </summary>
public class QuadTree<T> where T : class, IQuadTreeNodeObject
{
    private readonly QuadTreeNode<T> root;
    private readonly GroundBox looseBounds;
    private readonly List<QuadTreeItem<T>> items = [];
    private readonly ObjectPool<QuadTreeItem<T>> itemPool;
    private readonly ObjectPool<QuadTreeNode<T>> nodePool;

    public QuadTree(Rect size, int maxObjects, int collapseObjects, int maxDepth)
    {
        itemPool = new ObjectPool<QuadTreeItem<T>>(CreateQuadTreeItemFunc, static item => item.Target = null!);
        nodePool = new ObjectPool<QuadTreeNode<T>>(CreateQuadTreeNodeFunc, static node => node.Reset());
        root = CreateNode(null, size, 0);
        looseBounds = new GroundBox(new Rect(size.X - size.Width / 2, size.Y - size.Height / 2, size.Width * 2, size.Height * 2));
        MaxObjects = maxObjects;
        CollapseObjects = collapseObjects;
        MaxDepth = maxDepth;
    }

    /// <summary>A leaf with more targets than this splits.</summary>
    public int MaxObjects { get; }

    /// <summary>A node whose subtree has no more targets than this takes them back from its children.</summary>
    public int CollapseObjects { get; }

    public int MaxDepth { get; }

    /// <summary>Counts the updates: with each, the targets reach out anew.</summary>
    internal int Round { get; private set; } = 1;

    /// <summary>All entries, in the order they were inserted.</summary>
    protected ReadOnlySpan<QuadTreeItem<T>> Items => CollectionsMarshal.AsSpan(items);

    public QuadTreeNode<T> GetRootNode() => root;

    /// <summary>Adds a target and returns its entry, for <see cref="Refresh"/>.</summary>
    public QuadTreeItem<T> Insert(T target)
    {
        var item = itemPool.Get();
        item.Target = target;
        item.Box = new GroundBox(target.GetCollisionRect(0));
        items.Add(item);
        root.EvaluateNode(item.Box).Insert(item);
        return item;
    }

    public void Remove(T target)
    {
        if (items.Find(item => item.Target.Equals(target)) is { } found)
            Remove(found);
    }

    /// <summary>The same by the entry, which is found without a look at any target.</summary>
    public void Remove(QuadTreeItem<T> item)
    {
        // Those that came last go first: shots, sparks.
        var index = items.Count - 1;
        while (index >= 0 && !ReferenceEquals(items[index], item))
            index--;
        if (index < 0)
            return;
        items.RemoveAt(index);
        item.Node.Remove(item);
        itemPool.Release(item);
    }

    /// <summary>Takes note that a target is elsewhere, or of another size.</summary>
    public void Refresh(QuadTreeItem<T> item)
    {
        item.Box = new GroundBox(item.Target.GetCollisionRect(0));
        item.Node.ReachOut(item.Box);
    }

    /// <summary>Places every target anew after they have moved.</summary>
    public void Update()
    {
        // First all of the looking, whose waits for memory overlap.
        foreach (var item in items)
            item.Box = new GroundBox(item.Target.GetCollisionRect(0));
        Round++;
        for (var i = items.Count - 1; i >= 0; i--)
            UpdateTarget(items[i]);
    }

    /// <summary>Appends the targets that overlap the rectangle and pass the predicate.</summary>
    public void FindTargetsInRect(Rect rect, List<T> results, float rewind = 0, Predicate<T>? predicate = null) =>
        FindTargetsInRect(rect, results, rewind, new PredicateFilter(predicate));

    /// <summary>The same without a delegate. Far outside, beyond twice the tree's size, nothing is found.</summary>
    public void FindTargetsInRect<TFilter>(Rect rect, List<T> results, float rewind, TFilter filter)
        where TFilter : struct, IQuadTreeFilter<T>
    {
        var search = GroundBox.Search(rect);
        if (!looseBounds.Meets(search))
            return;
        if (rewind == 0)
            root.FindTargetsInRect(search, results, ref filter);
        else
            FindInThePast(search, results, rewind, filter);
    }

    /// <summary>Appends every target in the order they were inserted.</summary>
    public void GetAllTargets(List<T> results)
    {
        foreach (var item in items)
            results.Add(item.Target);
    }

    internal QuadTreeNode<T> CreateNode(QuadTreeNode<T>? parent, Rect rect, int depth)
    {
        var node = nodePool.Get();
        node.Init(parent, rect, depth);
        return node;
    }

    internal void ReleaseNode(QuadTreeNode<T> node) => nodePool.Release(node);

    // The nodes know only where their targets are now.
    private void FindInThePast<TFilter>(GroundBox search, List<T> results, float rewind, TFilter filter)
        where TFilter : struct, IQuadTreeFilter<T>
    {
        foreach (var item in items)
        {
            if (new GroundBox(item.Target.GetCollisionRect(rewind)).Meets(search) && filter.Accepts(item.Target))
                results.Add(item.Target);
        }
    }

    private static void UpdateTarget(QuadTreeItem<T> item)
    {
        var node = item.Node;
        // The way down from the root leads through every node that holds the box, so most searches end where they begin.
        while (node.Parent is { } parent && !node.Holds(item.Box))
            node = parent;
        item.Node.MoveItemTo(item, node.EvaluateNode(item.Box));
        item.Node.ReachOut(item.Box);
    }

    private QuadTreeItem<T> CreateQuadTreeItemFunc() => new();
    private QuadTreeNode<T> CreateQuadTreeNodeFunc() => new(this);

    private readonly struct PredicateFilter(Predicate<T>? predicate) : IQuadTreeFilter<T>
    {
        public bool Accepts(T target) => predicate is null || predicate(target);
    }
}
