/*
 * Checks a quadtree whose targets can move, by its nodes, by the order of its results and by
 * comparison with a plain search through all targets. The tests share the small Thing class, whose
 * rectangle can be changed without the tree knowing until Refresh or Update is called. Find wraps
 * the search and returns a new list each time. Rectangles that only touch count as meeting.
 */
namespace Lumo.Engine.Tests.Collisions;

public class QuadTreeTests
{
    private readonly QuadTree<Thing> tree = new(new Rect(0, -500, 1600, 1600), 3, 1, 6);

    [Fact]
    public void A_leaf_splits_when_it_is_full_and_takes_its_last_target_back()
    {
        // One in each quarter, in the order of the children, so the same array is also the
        // expected order of a full search.
        var things = new[] { (100, -400), (900, -400), (100, 400), (900, 400) }.Select(p => new Thing(p.Item1, p.Item2, 10, 10)).ToArray();
        var root = tree.GetRootNode();
        foreach (var thing in things[..3])
            tree.Insert(thing);
        Assert.Equal(0, root.GetChildCount());

        // Three fit into the leaf; the fourth makes it split.
        tree.Insert(things[3]);
        Assert.Equal(4, root.GetChildCount());
        Assert.Equal(
            [new Rect(0, -500, 800, 800), new Rect(800, -500, 800, 800), new Rect(0, 300, 800, 800), new Rect(800, 300, 800, 800)],
            Enumerable.Range(0, 4).Select(i => root.GetChild(i).GetRect()));
        // In the order of the quarters; what lies across a border stays above them and comes first.
        var middle = new Thing(795, 295, 10, 10);
        tree.Insert(middle);
        Assert.Equal([middle, .. things], Find(new Rect(0, -500, 1600, 1600)));

        foreach (var thing in things)
            tree.Remove(thing);
        // Removing a target that is already gone must do no harm.
        tree.Remove(things[0]);
        Assert.Equal(0, root.GetChildCount());
        Assert.Equal([middle], Find(new Rect(0, -500, 1600, 1600)));
    }

    /// <summary>
    /// Plays random inserts, moves and removals against a dictionary that serves as the truth. The
    /// fixed seed makes a failure repeat.
    /// </summary>
    [Fact]
    public void A_search_finds_exactly_what_it_meets_whatever_has_moved()
    {
        var random = new RandomGenerator(5);
        var items = new Dictionary<Thing, QuadTreeItem<Thing>>();
        for (var round = 0; round < 3000; round++)
        {
            // An index beyond the count gives null and leads to an insert, so the tree fills
            // quickly at first and more slowly later.
            var some = items.Keys.ElementAtOrDefault(random.Next(60));
            if (some is null)
                items.Add(some = CreateThing(random), tree.Insert(some));
            else if (random.Next(4) == 0)
            {
                items.Remove(some);
                tree.Remove(some);
            }
            else
            {
                // The rectangle has to change before Refresh, which places the item by it.
                some.Rect = CreateThing(random).Rect;
                tree.Refresh(items[some]);
            }
            // Only now and then, so that searches must be right both before and after the tree is
            // tidied.
            if (random.Next(10) == 0)
                tree.Update();

            var search = CreateThing(random).Rect;
            Assert.Equal(
                items.Keys.Where(thing => Geometry.OverlapOptimized(search, thing.Rect)).ToHashSet(), Find(search).ToHashSet());
        }
        var all = new List<Thing>();
        tree.GetAllTargets(all);
        Assert.Equal(items.Keys.ToHashSet(), all.ToHashSet());
        // The sets above would hide a target that is listed twice; the count doesn't.
        Assert.Equal(items.Count, all.Count);
    }

    [Fact]
    public void A_search_can_look_back_and_choose()
    {
        var (left, right) = (new Thing(100, 0, 10, 10), new Thing(200, 0, 10, 10));
        tree.Insert(left);
        tree.Insert(right);
        left.Way = right.Way = 1000;

        Assert.Empty(Find(new Rect(1100, 0, 200, 10)));
        // Looking back by 1 adds 1000, which puts the two at 1100 and 1200.
        Assert.Equal([left, right], Find(new Rect(1100, 0, 200, 10), rewind: 1));
        Assert.Equal([right], Find(new Rect(0, 0, 300, 10), predicate: thing => thing == right));
    }

    [Fact]
    public void A_target_without_a_place_hides_no_other()
    {
        var thing = new Thing(100, 0, 10, 10);
        tree.Insert(thing);
        // More than a leaf holds, and NaN fits no quarter, so splitting can't part them.
        for (var i = 0; i < 5; i++)
            tree.Insert(new Thing(float.NaN, float.NaN, 10, 10));
        tree.Update();
        Assert.Equal([thing], Find(new Rect(90, 0, 10, 10)));
    }

    private List<Thing> Find(Rect rect, float rewind = 0, Predicate<Thing>? predicate = null)
    {
        var found = new List<Thing>();
        tree.FindTargetsInRect(rect, found, rewind, predicate);
        return found;
    }

    /// <summary>
    /// Some lie partly or wholly outside the tree's area or have almost no size, and they must be
    /// found all the same.
    /// </summary>
    private static Thing CreateThing(RandomGenerator random) =>
        new(random.Next(-100f, 1600f), random.Next(-600f, 1100f), random.Next(0f, 200f), random.Next(0f, 200f));

    private sealed class Thing(float x, float y, float width, float height) : IQuadTreeNodeObject
    {
        public Rect Rect { get; set; } = new(x, y, width, height);

        /// <summary>How far to the right it was a tick ago.</summary>
        public float Way { get; set; }

        public Rect GetCollisionRect(float rewind) => Rect with { X = Rect.X + Way * rewind };
        /// <summary>
        /// Object equality and hash codes stay those of the reference, so a Thing remains a valid
        /// key while its rectangle changes.
        /// </summary>
        public bool Equals(IQuadTreeNodeObject? other) => ReferenceEquals(this, other);
        public override string ToString() => Rect.ToString();
    }
}
