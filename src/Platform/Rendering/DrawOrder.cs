using Lumo.Platform.Scenes;

namespace Lumo.Platform.Rendering;

/// <summary>When something is drawn: by layer, then by order, then by distance.</summary>
public readonly record struct DrawOrder(int Layer, int Order, float Depth)
{
    /// <summary>That of a thing among everything else: its outermost group's, or its own.</summary>
    public static DrawOrder Of(SceneObject thing)
    {
        var order = OwnOf(thing);
        for (var above = thing; above is not null; above = above.Parent)
        {
            if (GroupOf(above) is not { } group)
                continue;
            order = new(group.SortingLayerID, group.SortingOrder, above.Depth);
            if (group.SortAtRoot)
                break;
        }
        return order;
    }

    /// <summary>Above zero if this is drawn after the other, and so on top of it.</summary>
    public int CompareTo(DrawOrder other) =>
        Layer != other.Layer ? Layer.CompareTo(other.Layer)
        : Order != other.Order ? Order.CompareTo(other.Order)
        : other.Depth.CompareTo(Depth);

    /// <summary>The same for two things that lie in one group.</summary>
    public static int Compare(SceneObject a, SceneObject b)
    {
        if (a == b)
            return 0;
        var (sideA, sideB) = (a, b);
        int depthA = Count(a), depthB = Count(b);
        for (; depthA > depthB; depthA--)
            sideA = sideA.Parent!;
        for (; depthB > depthA; depthB--)
            sideB = sideB.Parent!;
        // One holds the other: the inner one comes later.
        if (sideA == sideB)
            return Within(a, sideA).CompareTo(Within(b, sideA)) is not 0 and var order ? order : sideA == a ? -1 : 1;
        while (sideA.Parent != sideB.Parent)
            (sideA, sideB) = (sideA.Parent!, sideB.Parent!);
        var compared = Within(a, sideA.Parent).CompareTo(Within(b, sideA.Parent));
        return compared != 0 ? compared : sideA.Parent is null ? RootOrder(sideA, sideB) : sideA.SiblingIndex.CompareTo(sideB.SiblingIndex);
    }

    private static DrawOrder Within(SceneObject thing, SceneObject? top)
    {
        var order = OwnOf(thing);
        for (var above = thing; above is not null && above != top; above = above.Parent)
        {
            if (GroupOf(above) is { } group)
                order = new(group.SortingLayerID, group.SortingOrder, above.Depth);
        }
        return order;
    }

    private static int RootOrder(SceneObject a, SceneObject b)
    {
        foreach (var root in a.Tree?.Roots ?? [])
        {
            if (root == a || root == b)
                return root == a ? -1 : 1;
        }
        return 0;
    }

    private static DrawOrder OwnOf(SceneObject thing)
    {
        var own = thing.Get<Renderer>();
        return new(own?.SortingLayerID ?? SortingLayer.Default, own?.SortingOrder ?? 0, thing.Depth);
    }

    private static SortingGroup? GroupOf(SceneObject thing)
    {
        foreach (var component in thing.ComponentSpan)
        {
            if (component is SortingGroup { Enabled: true } group)
                return group;
        }
        return null;
    }

    private static int Count(SceneObject thing)
    {
        var count = 0;
        for (var above = thing.Parent; above is not null; above = above.Parent)
            count++;
        return count;
    }
}
