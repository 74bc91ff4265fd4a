/*
 * Checks how a current collection is brought in line with a target one, first through callbacks
 * and then in a list, and how a reusable buffer keeps its storage.
 */
namespace Lumo.Foundation.Tests.Collections;

public class UpdateListTests
{
    /// <summary>
    /// Additions are told before removals. Duplicates are not symmetrical: two new x are added
    /// twice, but two old a are removed once.
    /// </summary>
    [Theory]
    [InlineData("abc", "cda", "+d -b")]
    [InlineData("cab", "", "-c -a -b")]
    [InlineData("", "xy", "+x +y")]
    [InlineData("", "xx", "+x +x")]
    [InlineData("aa", "", "-a")]
    public void Tells_what_is_new_and_what_has_gone(string current, string targets, string changes)
    {
        var log = new List<string>();
        var updated = string.Empty;
        new ListUpdater<char>().Update(targets, current, c => log.Add($"+{c}"), c => log.Add($"-{c}"), c => updated += c);
        Assert.Equal(changes, string.Join(' ', log));
        Assert.Equal(targets, updated);
    }

    /// <summary>
    /// Survivors keep their places and new items go to the end: b leaves a, b, c, then d follows.
    /// </summary>
    [Theory]
    [InlineData("abc", "cda", "acd")]
    [InlineData("aa", "", "a")]
    public void Follows_its_sources(string before, string sources, string after)
    {
        var list = new UpdateList<char>(before);
        list.Update(sources);
        Assert.Equal(after, string.Concat(list));
    }

    [Fact]
    public void A_buffer_grows_and_keeps_its_room()
    {
        var buffer = new ArrayBuffer<int>(1);
        buffer.CopyFrom([1, 2, 3]);
        buffer.CopyFrom([4, 5]);
        Assert.Equal([1, 2, 3, 4, 5], Enumerable.Range(0, buffer.Count).Select(i => buffer[i]));
        buffer.Clear();
        Assert.Equal(0, buffer.Count);
        // Clear resets the count but not the storage, so the old fifth value is still readable.
        // Index 8 lies beyond the array itself.
        Assert.Equal(5, buffer[4]);
        Assert.Throws<IndexOutOfRangeException>(() => buffer[8]);
    }
}
