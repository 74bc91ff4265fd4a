namespace Lumo.Platform.Physics;

/// <summary>All active trigger boxes of a tree: Tree.Share&lt;PhysicsSpace&gt;(). It finds out who overlaps whom when it is asked to.</summary>
public sealed class PhysicsSpace
{
    private readonly List<(float From, float To, int Place, TriggerBox Box, Bounds Bounds)> sorted = [];

    internal List<TriggerBox> Boxes { get; } = [];

    /// <summary>Tells both of each pair that overlaps.</summary>
    public void Step()
    {
        sorted.Clear();
        for (var i = 0; i < Boxes.Count; i++)
        {
            var bounds = Boxes[i].Bounds;
            sorted.Add((bounds.Min.X, bounds.Max.X, i, Boxes[i], bounds));
        }
        // From left to right, so that each box only looks at those that begin before it ends.
        sorted.Sort(static (a, b) => a.From != b.From ? a.From.CompareTo(b.From) : a.Place.CompareTo(b.Place));
        for (var i = 0; i < sorted.Count; i++)
        {
            for (var j = i + 1; j < sorted.Count && sorted[j].From <= sorted[i].To; j++)
            {
                if (!Geometry.IntersectsOptimized(sorted[i].Bounds, sorted[j].Bounds))
                    continue;
                sorted[i].Box.Tell(sorted[j].Box);
                sorted[j].Box.Tell(sorted[i].Box);
            }
        }
    }

    /// <summary>Fills in the boxes of some layers that a test lets through, as many as there is room for, and gives their number.</summary>
    public int Overlap<T>(in T shape, Func<T, Bounds, bool> touches, int layers, TriggerBox[] into)
    {
        var count = 0;
        foreach (var box in Boxes)
        {
            if (count == into.Length)
                break;
            if ((layers >> box.Layer & 1) != 0 && touches(shape, box.Bounds))
                into[count++] = box;
        }
        return count;
    }
}
