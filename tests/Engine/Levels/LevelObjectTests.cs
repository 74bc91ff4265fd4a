namespace Lumo.Engine.Tests.Levels;

public class LevelObjectTests
{
    private readonly LevelEngine level = new TestGame().CreateLevel();
    private readonly List<string> hooks = [];

    [Fact]
    public void Every_count_reaches_the_children_but_only_the_last_uncount_does()
    {
        var child = new Thing("child", hooks);
        var parent = new Thing("parent", hooks, child);

        level.IncreaseLevelObjectReference(parent, false);
        level.IncreaseLevelObjectReference(parent, false);
        Assert.Equal(["+parent", "+child"], hooks);

        level.DecreaseLevelObjectReference(parent);
        Assert.True(level.HasLevelObjectReference(parent));
        level.DecreaseLevelObjectReference(parent);
        // The child was counted twice and uncounted once.
        Assert.Equal((false, true), (level.HasLevelObjectReference(parent), level.HasLevelObjectReference(child)));
        level.DecreaseLevelObjectReference(child);
        Assert.Equal(["+parent", "+child", "-parent", "-child"], hooks);
    }

    [Fact]
    public void Children_count_only_through_a_parent_in_the_level()
    {
        var child = new Thing("child", hooks);
        var parent = new Thing("parent", hooks);
        level.IncreaseLevelObjectChildReference(parent, child, false);
        Assert.False(level.HasLevelObjectReference(child));

        level.IncreaseLevelObjectReference(parent, true);
        level.IncreaseLevelObjectChildReference(parent, child, true);
        Assert.True(level.HasLevelObjectReference(child));
        Assert.Empty(hooks);
        Assert.Equal([parent, child], level.GetChildrenObjects().TakeLast(2));
    }

    [Fact]
    public void What_an_object_receives_while_it_enters_leaves_with_it()
    {
        var gift = new Thing("gift", hooks);
        var parent = new Thing("parent", hooks);
        parent.Entered = () =>
        {
            parent.Children.Add(gift);
            level.IncreaseLevelObjectChildReference(parent, gift, false);
        };
        level.IncreaseLevelObjectReference(parent, false);
        level.DecreaseLevelObjectReference(parent);
        Assert.False(level.HasLevelObjectReference(gift));
        Assert.Equal(["+parent", "+gift", "-gift", "-parent"], hooks);
    }

    private sealed class Thing(string name, List<string> hooks, params ILevelObject[] children) : ILevelObject
    {
        public List<ILevelObject> Children { get; } = [.. children];
        public Action? Entered { get; set; }

        public Entity? GetEntity() => null;
        public LevelEngine? GetLevel() => null;
        public bool Exists() => true;
        public IEnumerable<ILevelObject> GetChildrenObjects() => Children;

        public void OnAddToLevel(LevelEngine level)
        {
            hooks.Add($"+{name}");
            Entered?.Invoke();
        }

        public void OnRemoveFromLevel(LevelEngine level) => hooks.Add($"-{name}");
    }
}
