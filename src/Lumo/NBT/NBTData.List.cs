/*
 * Lets a value be used as a list of one element type, and gives arrays, lists and compounds a
 * common count and enumeration. Members that need a list go through Items, which turns an empty
 * value into one; Count and the plain enumerator go through Elements, which creates nothing. Add
 * and Insert let Accept compare the new item with listType before the list changes.
 */
using System.Collections;

namespace Lumo.NBT;

// The value as a list, and what all collections have in common.
public sealed partial class NBTData : IList<NBTData>, ICollection
{
    private List<NBTData> Items
    {
        get
        {
            if (DataType == NBTType.None)
                DataType = NBTType.List;
            else if (DataType != NBTType.List)
                throw new InvalidOperationException("NBTData不是List类型。");
            value ??= new List<NBTData>();
            return (List<NBTData>)value;
        }
    }

    public NBTData this[int index]
    {
        // Array elements are wrapped in a new NBTData, so changing the result does not reach the
        // array. A list hands out the stored element itself.
        get => value switch
        {
            byte[] bytes => bytes[index],
            int[] ints => ints[index],
            long[] longs => longs[index],
            List<NBTData> list => list[index],
            _ => throw NotIndexed(),
        };
        set
        {
            // Here value is the new element and this.value the container. Arrays convert by the
            // explicit operators, so an int[] also takes a short or a byte, while a list wants
            // exactly its listType.
            switch (this.value)
            {
                case byte[] bytes: bytes[index] = (byte)value; break;
                case int[] ints: ints[index] = (int)value; break;
                case long[] longs: longs[index] = (long)value; break;
                case List<NBTData> list when value.DataType == listType: list[index] = value; break;
                case List<NBTData>: throw Misfit("insert", value);
                default: throw NotIndexed();
            }
        }
    }

    public int Count => Elements.Count;
    int ICollection<NBTData>.Count => Items.Count;
    bool ICollection<NBTData>.IsReadOnly => ((ICollection<NBTData>)Items).IsReadOnly;
    bool ICollection.IsSynchronized => false;
    object ICollection.SyncRoot => this;

    /// <summary>
    /// An empty value throws here, as does a list built from null that has not been used yet.
    /// </summary>
    private ICollection Elements => value as ICollection ?? throw new InvalidOperationException("NBTData不是集合。");

    public void Add(NBTData item)
    {
        // Items comes first: it throws if this is no list, before Accept can set listType.
        var items = Items;
        Accept("add", item);
        items.Add(item);
    }

    public void Insert(int index, NBTData item)
    {
        var items = Items;
        Accept("insert", item);
        items.Insert(index, item);
    }

    /// <summary>
    /// Compares with NBTData.Equals, so an Int 5 is found by another Int 5 but not by a Short 5,
    /// and a container only by itself.
    /// </summary>
    public int IndexOf(NBTData item) => Items.IndexOf(item);
    public bool Contains(NBTData item) => Items.Contains(item);
    public bool Remove(NBTData item) => Items.Remove(item);
    public void RemoveAt(int index) => Items.RemoveAt(index);
    public void CopyTo(NBTData[] array, int index) => Items.CopyTo(array, index);
    void ICollection.CopyTo(Array array, int index) => Elements.CopyTo(array, index);

    public void Clear()
    {
        // An empty value throws here instead of becoming a list. listType is kept, so a cleared
        // list goes on taking the type it held.
        if (DataType == NBTType.List)
            Items.Clear();
        else if (DataType == NBTType.Compound)
            Compound.Clear();
        else
            throw new InvalidOperationException("NBTData不是Compound或List类型。");
    }

    /// <summary>
    /// A plain foreach lands here and gets bare numbers from arrays, but NBTData from lists.
    /// </summary>
    public IEnumerator GetEnumerator() => Elements.GetEnumerator();
    IEnumerator<NBTData> IEnumerable<NBTData>.GetEnumerator() => Items.GetEnumerator();

    private void Accept(string action, NBTData item)
    {
        // The first item decides. After an Int, a Short is refused even though its value would
        // fit.
        if (listType == NBTType.None)
            listType = item.DataType;
        else if (listType != item.DataType)
            throw Misfit(action, item);
    }

    private InvalidOperationException Misfit(string action, NBTData item) =>
        new($"Attempting to {action} a NBTData of type {item.DataType} into a NBT List of type {listType}.");

    private static InvalidOperationException NotIndexed() => new("NBTData不是List或Array类型。");
}
