/*
 * Holds one value of any supported type together with the tag that names this type. The
 * constructors set both, the typed properties and explicit operators read them back, and the
 * implicit operators let plain numbers, texts and arrays stand where an NBTData is wanted. The tag
 * changes after construction in one case: an empty value, tagged None, becomes a list or a
 * compound when first used as such. Code that touches the field must keep tag and object in step,
 * because the casts elsewhere rely on it.
 */
namespace Lumo.NBT;

/// <summary>One value of a tree of named values. Containers hold references, and an empty value becomes what it is first used as.</summary>
public sealed partial class NBTData : IEquatable<NBTData>
{
    /// <summary>
    /// Is null for the type None, and may be null for texts, arrays and containers. Numbers are
    /// boxed in exactly the type that DataType names.
    /// </summary>
    private object? value;

    public NBTData() { }
    public NBTData(byte value) : this(value, NBTType.Byte) { }
    public NBTData(short value) : this(value, NBTType.Short) { }
    public NBTData(int value) : this(value, NBTType.Int) { }
    public NBTData(long value) : this(value, NBTType.Long) { }
    public NBTData(float value) : this(value, NBTType.Float) { }
    public NBTData(double value) : this(value, NBTType.Double) { }
    public NBTData(byte[]? value) : this(value, NBTType.ByteArray) { }
    public NBTData(string? value) : this(value, NBTType.String) { }
    public NBTData(List<NBTData>? value) : this(value, NBTType.List) { }
    public NBTData(OrderedDictionary<string, NBTData>? value) : this(value, NBTType.Compound) { }
    public NBTData(int[]? value) : this(value, NBTType.IntArray) { }
    public NBTData(long[]? value) : this(value, NBTType.LongArray) { }

    /// <summary>Throws when the object is not what it is said to be.</summary>
    public NBTData(object? value, NBTType type)
    {
        DataType = type;
        // The casts unbox and do not convert: an int given as Short throws InvalidCastException,
        // and null given as a number throws NullReferenceException. Types without an arm end up
        // with null.
        this.value = type switch
        {
            NBTType.Byte => (byte)value!,
            NBTType.Short => (short)value!,
            NBTType.Int => (int)value!,
            NBTType.Long => (long)value!,
            NBTType.Float => (float)value!,
            NBTType.Double => (double)value!,
            NBTType.ByteArray => (byte[]?)value,
            NBTType.String => (string?)value,
            NBTType.List => (List<NBTData>?)value,
            NBTType.Compound => (OrderedDictionary<string, NBTData>?)value,
            NBTType.IntArray => (int[]?)value,
            NBTType.LongArray => (long[]?)value,
            _ => null,
        };
    }

    /// <summary>Containers are copied, what they contain is shared.</summary>
    public NBTData(NBTData other)
    {
        DataType = other.DataType;
        // Arrays fall into the last arm, so both values then hold the same array, and a change to
        // an element shows in both.
        value = other.value switch
        {
            List<NBTData> list => new List<NBTData>(list),
            OrderedDictionary<string, NBTData> compound => new OrderedDictionary<string, NBTData>(compound),
            var simple => simple,
        };
    }

    public NBTType DataType { get; private set; }

    /// <summary>What a list holds, once something was added to it.</summary>
    public NBTType listType { get; private set; }

    /// <summary>
    /// These properties do not throw on another type but give zero or null, and they do not widen:
    /// shortValue of a Byte 5 is 0, while the explicit cast to short gives 5.
    /// </summary>
    public byte byteValue => Get<byte>(NBTType.Byte);
    public short shortValue => Get<short>(NBTType.Short);
    public int intValue => Get<int>(NBTType.Int);
    public long longValue => Get<long>(NBTType.Long);
    public float floatValue => Get<float>(NBTType.Float);
    public double doubleValue => Get<double>(NBTType.Double);
    public byte[]? byteArrayValue => Get<byte[]>(NBTType.ByteArray);
    public string? stringValue => Get<string>(NBTType.String);
    /// <summary>
    /// Hands out the list itself. What is added through it reaches this value without the type
    /// check in Add.
    /// </summary>
    public List<NBTData>? listValue => Get<List<NBTData>>(NBTType.List);
    public OrderedDictionary<string, NBTData>? compoundValue => Get<OrderedDictionary<string, NBTData>>(NBTType.Compound);
    public int[]? intArrayValue => Get<int[]>(NBTType.IntArray);
    public long[]? longArrayValue => Get<long[]>(NBTType.LongArray);

    /// <summary>
    /// The tag is compared before the cast, so a mismatch ends in the default and not in an
    /// exception.
    /// </summary>
    private T? Get<T>(NBTType type) => DataType == type ? (T?)value : default;

    /// <summary>
    /// The static type of the expression picks the tag: 5 becomes Int, 5L Long and 5f Float.
    /// NBTMapper relies on this to wrap what the reader returns.
    /// </summary>
    public static implicit operator NBTData(byte value) => new(value);
    public static implicit operator NBTData(short value) => new(value);
    public static implicit operator NBTData(int value) => new(value);
    public static implicit operator NBTData(long value) => new(value);
    public static implicit operator NBTData(float value) => new(value);
    public static implicit operator NBTData(double value) => new(value);
    public static implicit operator NBTData(byte[]? value) => new(value);
    public static implicit operator NBTData(string? value) => new(value);
    public static implicit operator NBTData(int[]? value) => new(value);
    public static implicit operator NBTData(long[]? value) => new(value);

    /// <summary>
    /// The casts from here on throw on a type that does not fit. Numbers widen where nothing is
    /// lost, so a Short 7 can be cast to int or long, but a Long 7 cannot be cast to int.
    /// </summary>
    public static explicit operator byte(NBTData data) => data.value is byte value ? value : throw NotA("byte");
    public static explicit operator short(NBTData data) => data.value switch { short value => value, byte value => value, _ => throw NotA("short") };
    public static explicit operator int(NBTData data) =>
        data.value switch { int value => value, short value => value, byte value => value, _ => throw NotA("int") };
    public static explicit operator long(NBTData data) =>
        data.value switch { long value => value, int value => value, short value => value, byte value => value, _ => throw NotA("long") };
    public static explicit operator float(NBTData data) => data.value is float value ? value : throw NotA("float");
    public static explicit operator double(NBTData data) => data.value switch { double value => value, float value => value, _ => throw NotA("double") };
    /// <summary>
    /// Tests the tag and not the object, so an array that is null but rightly tagged gives null
    /// instead of throwing.
    /// </summary>
    public static explicit operator byte[]?(NBTData data) => data.DataType == NBTType.ByteArray ? data.byteArrayValue : throw NotA("byteArray");
    public static explicit operator string?(NBTData data) => data.DataType == NBTType.String ? data.stringValue : throw NotA("string");
    public static explicit operator int[]?(NBTData data) => data.DataType == NBTType.IntArray ? data.intArrayValue : throw NotA("intArray");
    public static explicit operator long[]?(NBTData data) => data.DataType == NBTType.LongArray ? data.longArrayValue : throw NotA("longArray");

    /// <summary>Numbers and texts are equal by value, everything else only to itself.</summary>
    public bool Equals(NBTData? other) => other is not null && DataType == other.DataType
        && (value is ValueType or string ? value.Equals(other.value) : ReferenceEquals(value, other.value));
    public override bool Equals(object? obj) => Equals(obj as NBTData);
    /// <summary>
    /// Agrees with Equals: numbers and texts hash by content, arrays and containers by identity.
    /// The hash of an empty value changes once it becomes a list or a compound, so it must not be a
    /// key in a hash table at that moment.
    /// </summary>
    public override int GetHashCode() => HashCode.Combine(DataType, value);

    private static InvalidCastException NotA(string type) => new($"指定NBTData不是{type}类型。");
}
