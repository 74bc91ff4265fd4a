namespace Lumo.NBT;

/// <summary>What a value is. The numbers stand in the files.</summary>
public enum NBTType : byte
{
    None = 0,
    Byte = 1,
    Short = 2,
    Int = 3,
    Long = 4,
    Float = 5,
    Double = 6,
    ByteArray = 7,
    String = 8,
    List = 9,
    Compound = 10,
    IntArray = 11,
    LongArray = 12,
}
