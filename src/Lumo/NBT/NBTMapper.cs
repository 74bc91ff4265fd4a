/*
 * Builds a tree of NBTData from bytes by recursive descent. ToObject reads the type and name of
 * the outermost value, and GetData picks the reading method by type, going through GetList and
 * GetCompound for nested values. The level is handed down and grows by one with each container, so
 * that deep input ends in an exception and not in a stack overflow.
 */
using System.Text;

namespace Lumo.NBT;

/// <summary>Reads whole trees.</summary>
public static class NBTMapper
{
    // Far deeper than anything that is meant, and far from the end of the stack.
    private const int MOST_LEVELS = 512;

    public static NBTData? ToObject(byte[] bytes, Encoding encoding)
    {
        using var reader = new NBTReader(new MemoryStream(bytes), encoding);
        return ToObject(reader);
    }

    /// <summary>Null when there is nothing but an end.</summary>
    public static NBTData? ToObject(NBTReader reader)
    {
        var type = (NBTType)reader.ReadByte();
        if (type == NBTType.None)
            return null;
        // The outermost name is not kept, but it must be read so that the stream stands at the
        // value.
        reader.ReadString();
        return GetData(reader, type);
    }

    /// <summary>
    /// For callers that have already read the type. The value they ask for counts as level 0, so
    /// level 512 still passes and 513 throws.
    /// </summary>
    public static NBTData GetData(NBTReader reader, NBTType type) => GetData(reader, type, 0);
    public static NBTData GetCompound(NBTReader reader) => GetCompound(reader, 0);

    private static NBTData GetData(NBTReader reader, NBTType type, int level) => type switch
    {
        _ when level > MOST_LEVELS => throw new InvalidDataException($"Values are nested in more than {MOST_LEVELS} levels."),
        NBTType.Byte => reader.ReadByte(),
        NBTType.Short => reader.ReadShort(),
        NBTType.Int => reader.ReadInt(),
        NBTType.Long => reader.ReadLong(),
        NBTType.Float => reader.ReadFloat(),
        NBTType.Double => reader.ReadDouble(),
        NBTType.ByteArray => reader.ReadByteArray(),
        NBTType.String => reader.ReadString(),
        NBTType.List => GetList(reader, level),
        NBTType.Compound => GetCompound(reader, level),
        NBTType.IntArray => reader.ReadIntArray(),
        NBTType.LongArray => reader.ReadLongArray(),
        _ => throw new ArgumentOutOfRangeException(nameof(type), $"数据类型错误：{(byte)type}"),
    };

    private static NBTData GetList(NBTReader reader, int level)
    {
        // The type stands once for all elements. With a count of 0 it is not looked at, so the
        // None that GetValueBytes writes for an empty list does no harm.
        var type = (NBTType)reader.ReadByte();
        var count = reader.ReadCount();
        var list = new List<NBTData>();
        for (var i = 0; i < count; i++)
            list.Add(GetData(reader, type, level + 1));
        return new NBTData(list);
    }

    private static NBTData GetCompound(NBTReader reader, int level)
    {
        var compound = new OrderedDictionary<string, NBTData>();
        // A None byte ends the compound. The reader gives zero past the end of the stream, so
        // input that is cut off closes its open compounds too.
        for (var type = (NBTType)reader.ReadByte(); type != NBTType.None; type = (NBTType)reader.ReadByte())
        {
            var name = reader.ReadString();
            // Throws ArgumentException when a name comes twice in one compound.
            compound.Add(name, GetData(reader, type, level + 1));
        }

        return new NBTData(compound);
    }
}
