/*
 * Checks how lists make, reuse and drop copies of a template item, and how an array keeps items in
 * fixed slots. The constructor gives each test a fresh tree whose root holds the item used as
 * template.
 */
using Lumo.Platform.Scenes;
using Lumo.View.Lists;

namespace Lumo.View.Tests.Lists;

public sealed class ElementListTests
{
    private readonly SceneObject root = new("list");
    private readonly List<string> heard = [];

    public ElementListTests()
    {
        new SceneObject("item", root);
        new SceneTree().AddRoot(root);
    }

    [Theory]
    [InlineData(true, 5)]
    [InlineData(false, 4)]
    public void What_is_too_many_sleeps_or_goes(bool pooled, int count)
    {
        var list = root.Add(new ElementList { _template = root.Find("item"), pooled = pooled });
        Update(5);
        Update(2);
        Update(4);
        // From 5 to 2, three items are switched off; from 2 to 4, two come on again and all four
        // are set. Pooled lists keep the fifth asleep and count 5, others count 4.
        Assert.Equal(["5 on 5 set", "2 set 3 off", "2 on 4 set"], heard);
        Assert.Equal((count, 4), (list.Count, list.getElements().Count(item => item.Active)));
        Assert.Null(list.getElement(count));

        void Update(int wanted)
        {
            int on = 0, off = 0, set = 0;
            // Counts an item as set when the list knows it by the same index that it hands to the
            // callback.
            list.updateList(wanted, (i, item) => set += list.indexOf(item) == i ? 1 : 0, _ => on++, _ => off++);
            heard.Add(string.Join(' ', new[] { (on, "on"), (set, "set"), (off, "off") }.Where(n => n.Item1 > 0).Select(n => $"{n.Item1} {n.Item2}")));
        }
    }

    [Fact]
    public void Items_come_even_if_nobody_fills_them()
    {
        var list = root.Add(new ElementListUI { _template = root.Find("item")!.Add(new Platform.Widgets.Box()) });
        list.updateList(3);
        // The root has four children: three items and the template, which is put to sleep.
        Assert.Equal((3, 4, false), (list.Count, root.Children.Count, root.Find("item")!.Active));
    }

    [Fact]
    public void An_array_has_empty_slots_and_destroys_what_loses_its_own()
    {
        var array = root.Add(new ElementArray { _template = root.Find("item") });
        array.SetCount(3);
        SceneObject first = array.CreateItem(), last = array.CreateItem();
        array.Insert(0, first);
        array.Insert(2, last);
        Assert.Equal([first, null, last], array.getElements());
        array.SetCount(2);
        Assert.True(last.IsDestroyed);
        // Remove gives up the slot but leaves the object alive, so DestroyItem no longer finds it.
        Assert.True(array.Remove(first));
        Assert.False(first.IsDestroyed);
        Assert.False(array.DestroyItem(first));
    }
}
