/*
 * Lets a value be used as a dictionary that keeps the order of its entries. The members go through
 * the Compound property, which checks the type, turns an empty value into a compound and creates
 * the dictionary when it is missing. Those that work on whole pairs are explicit, because the list
 * side of the class has members of the same names.
 */
using System.Diagnostics.CodeAnalysis;

namespace Lumo.NBT;

// The value as names with values.
public sealed partial class NBTData : IDictionary<string, NBTData>
{
    public ICollection<string> Keys => Compound.Keys;
    public ICollection<NBTData> Values => Compound.Values;

    private OrderedDictionary<string, NBTData> Compound
    {
        get
        {
            // Reading is enough for this change: ContainsKey on an empty value makes it a compound
            // for good, and using it as a list throws from then on.
            if (DataType == NBTType.None)
                DataType = NBTType.Compound;
            else if (DataType != NBTType.Compound)
                throw new InvalidOperationException("NBTData不是Compound类型。");
            // A compound may have been built from null, so the type alone does not prove that
            // there is a dictionary.
            value ??= new OrderedDictionary<string, NBTData>();
            return (OrderedDictionary<string, NBTData>)value;
        }
    }

    private ICollection<KeyValuePair<string, NBTData>> Pairs => Compound;

    public NBTData this[string key]
    {
        get => Compound[key];
        // Replaces the value of a known name in its place and appends a new one, whereas Add
        // throws on a name that is already there.
        set => Compound[key] = value;
    }

    public void Add(string key, NBTData item) => Compound.Add(key, item);
    public bool ContainsKey(string key) => Compound.ContainsKey(key);
    public bool Remove(string key) => Compound.Remove(key);
    public bool TryGetValue(string key, [MaybeNullWhen(false)] out NBTData item) => Compound.TryGetValue(key, out item);

    int ICollection<KeyValuePair<string, NBTData>>.Count => Pairs.Count;
    bool ICollection<KeyValuePair<string, NBTData>>.IsReadOnly => Pairs.IsReadOnly;
    void ICollection<KeyValuePair<string, NBTData>>.Clear() => Pairs.Clear();
    void ICollection<KeyValuePair<string, NBTData>>.Add(KeyValuePair<string, NBTData> item) => Pairs.Add(item);
    bool ICollection<KeyValuePair<string, NBTData>>.Contains(KeyValuePair<string, NBTData> item) => Pairs.Contains(item);
    void ICollection<KeyValuePair<string, NBTData>>.CopyTo(KeyValuePair<string, NBTData>[] array, int index) => Pairs.CopyTo(array, index);
    bool ICollection<KeyValuePair<string, NBTData>>.Remove(KeyValuePair<string, NBTData> item) => Pairs.Remove(item);
    IEnumerator<KeyValuePair<string, NBTData>> IEnumerable<KeyValuePair<string, NBTData>>.GetEnumerator() => Pairs.GetEnumerator();
}
