/*
 * Keeps the rules for the order of steps in NBTWriter. Each open container has a context on the
 * stack, and CheckValidation compares the step that is wanted with the topmost one before anything
 * is written. A compound goes back and forth between name and value, a list takes values alone,
 * and the outermost level takes a single value.
 */
namespace Lumo.NBT;

// Where the writer is, and what it may do there.
public sealed partial class NBTWriter
{
    private enum Container
    {
        None = 0,
        List = 1,
        Compound = 2,
    }

    private enum Condition
    {
        Key = 0,
        Value = 1,
        CompoundEnd = 2,
        ListEnd = 3,
    }

    private void CheckValidation(Condition condition)
    {
        var container = Current.Container;
        var expectsValue = Current is CompoundContext { ExpectingValue: true };
        // The first arm that fits wins, so a complete document refuses any step, whatever the
        // container. A value has no arm for lists or the outermost level, where it needs no name.
        var mistake = condition switch
        {
            _ when isComplete => "一个完整的NBT已被写入。",
            Condition.Key when container == Container.List => "尝试向一个List属性的NBT中写入键名。",
            Condition.Key when container == Container.None => "尝试向最外层写入键名。",
            Condition.Key when expectsValue => "尝试向键名后方写入键名。",
            Condition.Value when container == Container.Compound && !expectsValue => "尝试向键名位置写入值。",
            Condition.CompoundEnd when container != Container.Compound => "尝试结束一个不存在的Compound。",
            Condition.ListEnd when container != Container.List => "尝试结束一个不存在的NBTList。",
            _ => null,
        };
        if (mistake is not null)
            throw new InvalidOperationException(mistake);
    }

    private class Context(Stream stream)
    {
        public Stream Stream { get; } = stream;
        public virtual Container Container => Container.None;
    }

    /// <summary>
    /// Writes straight into the stream of its parent, since type and name are known when it starts.
    /// </summary>
    private sealed class CompoundContext(Stream stream) : Context(stream)
    {
        public override Container Container => Container.Compound;
        public HashSet<string> Names { get; } = [];
        public string CurrentName { get; set; } = string.Empty;
        public bool ExpectingValue { get; set; }
    }

    // Type and count come first in the file, and are known last.
    private sealed class ListContext() : Context(new MemoryStream())
    {
        public override Container Container => Container.List;
        public MemoryStream Content => (MemoryStream)Stream;
        /// <summary>
        /// Stays Byte for a list that ends without elements, because OnValueWriten sets it when a
        /// value arrives.
        /// </summary>
        public NBTType ElementType { get; set; } = NBTType.Byte;
        public int Count { get; set; }
    }
}
