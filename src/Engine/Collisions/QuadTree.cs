namespace Lumo.Engine.Collisions;

/// <summary>
/// A quad tree over the ground. Targets lie in the deepest node that contains them, queries look into nodes twice that
/// size: a target that moved a little since the last <see cref="Update"/> is still found. Whoever moves a target says so with
/// <see cref="Refresh"/>.
/// </summary>
public class QuadTree<T> where T : class, IQuadTreeNodeObject
{
    private readonly QuadTreeNode<T> root;
    private readonly List<QuadTreeItem<T>> items = [];
    private readonly ObjectPool<QuadTreeItem<T>> itemPool;
    private readonly ObjectPool<QuadTreeNode<T>> nodePool;

    public QuadTree(Rect size, int maxObjects, int collapseObjects, int maxDepth)
    {
        itemPool = new ObjectPool<QuadTreeItem<T>>(CreateQuadTreeItemFunc);
        nodePool = new ObjectPool<QuadTreeNode<T>>(CreateQuadTreeNodeFunc, static node => node.Reset());
        root = CreateNode(null, size, 0);
        MaxObjects = maxObjects;
        CollapseObjects = collapseObjects;
        MaxDepth = maxDepth;
    }

    /// <summary>A leaf with more targets than this splits.</summary>
    public int MaxObjects { get; }

    /// <summary>A node whose subtree has no more targets than this takes them back from its children.</summary>
    public int CollapseObjects { get; }

    public int MaxDepth { get; }

    public QuadTreeNode<T> GetRootNode() => root;

    /// <summary>Adds a target and returns its entry, for <see cref="Refresh"/>.</summary>
    public QuadTreeItem<T> Insert(T target)
    {
        var rect = target.GetCollisionRect(0);
        var item = itemPool.Get();
        item.Target = target;
        item.Box = new GroundBox(rect);
        items.Add(item);
        root.EvaluateNode(rect).Insert(item);
        return item;
    }

    public void Remove(T target)
    {
        var index = GetItem(target);
        if (index < 0)
            return;
        var item = items[index];
        item.Node.Remove(item);
        items.RemoveAt(index);
        itemPool.Release(item);
    }

    /// <summary>Takes note that a target is elsewhere, or of another size. Only one that has left its surroundings changes nodes.</summary>
    public void Refresh(QuadTreeItem<T> item)
    {
        var rect = item.Target.GetCollisionRect(0);
        item.Box = new GroundBox(rect);
        if (!item.Node.Covers(item.Box))
            item.Node.MoveItemTo(item, root.EvaluateNode(rect));
    }

    /// <summary>Places every target anew after they have moved.</summary>
    public void Update()
    {
        for (var i = items.Count - 1; i >= 0; i--)
            UpdateTarget(items[i]);
    }

    /// <summary>Appends the targets that overlap the rectangle and pass the predicate.</summary>
    public void FindTargetsInRect(Rect rect, List<T> results, float rewind = 0, Predicate<T>? predicate = null) =>
        FindTargetsInRect(rect, results, rewind, new PredicateFilter(predicate));

    /// <summary>Appends the targets that overlap the rectangle and pass the filter, without a delegate.</summary>
    public void FindTargetsInRect<TFilter>(Rect rect, List<T> results, float rewind, TFilter filter)
        where TFilter : struct, IQuadTreeFilter<T>
    {
        var search = GroundBox.Search(rect);
        if (root.MayHold(search))
            root.FindTargetsInRect(search, results, rewind, ref filter);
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

    private static void UpdateTarget(QuadTreeItem<T> item)
    {
        var rect = item.Target.GetCollisionRect(0);
        var node = item.Node;
        item.Box = new GroundBox(rect);
        // The way down from the root leads through every node that holds the rectangle, so most searches end where they begin.
        while (node.Parent is { } parent && !node.Holds(rect))
            node = parent;
        item.Node.MoveItemTo(item, node.EvaluateNode(rect));
    }

    private int GetItem(T target)
    {
        for (var i = 0; i < items.Count; i++)
        {
            if (items[i].Target.Equals(target))
                return i;
        }
        return -1;
    }

    private QuadTreeItem<T> CreateQuadTreeItemFunc() => new();
    private QuadTreeNode<T> CreateQuadTreeNodeFunc() => new(this);

    private readonly struct PredicateFilter(Predicate<T>? predicate) : IQuadTreeFilter<T>
    {
        public bool Accepts(T target) => predicate is null || predicate(target);
    }
}
