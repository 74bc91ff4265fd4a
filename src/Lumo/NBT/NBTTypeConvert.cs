/*
 * Gives the type name that NBTData.ToString puts before a value; listType counts for lists alone
 * and appears under its enum name, as in "list of Int", and None gives "unknown".
 */
namespace Lumo.NBT;

/// <summary>The names of the types, for logs.</summary>
public static class NBTTypeConvert
{
    public static string ToString(NBTType type, NBTType listType = NBTType.None) => type switch
    {
        NBTType.Byte => "byte",
        NBTType.Short => "short",
        NBTType.Int => "int",
        NBTType.Long => "long",
        NBTType.Float => "float",
        NBTType.Double => "double",
        NBTType.ByteArray => "byte[]",
        NBTType.String => "string",
        NBTType.List => $"list of {listType}",
        NBTType.Compound => "compound",
        NBTType.IntArray => "int[]",
        NBTType.LongArray => "long[]",
        _ => "unknown",
    };
}
