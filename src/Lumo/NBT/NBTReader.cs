/*
 * Reads little-endian numbers, and texts and arrays with their count in front. Numbers pass
 * through Read, which fills a small shared buffer and pads it with zeros at the end of the stream.
 * Texts have a short count, arrays an int count that ReadCount checks before memory is taken. The
 * reader owns its stream: disposing it closes the stream.
 */
using System.Buffers.Binary;
using System.Text;

namespace Lumo.NBT;

/// <summary>Reads the numbers, texts and arrays of the format. What the stream does not have any more counts as zero.</summary>
public sealed class NBTReader(Stream stream, Encoding encoding) : IDisposable
{
    private const int LARGEST_NUMBER = sizeof(long);

    /// <summary>
    /// Shared by all number reads, so a span from Read holds its number only until the next call.
    /// </summary>
    private readonly byte[] buffer = new byte[LARGEST_NUMBER];

    public Stream BaseStream { get; set; } = stream;
    public long Position => BaseStream.Position;

    public byte ReadByte() => Read(sizeof(byte))[0];
    public short ReadShort() => BinaryPrimitives.ReadInt16LittleEndian(Read(sizeof(short)));
    public int ReadInt() => BinaryPrimitives.ReadInt32LittleEndian(Read(sizeof(int)));
    public long ReadLong() => BinaryPrimitives.ReadInt64LittleEndian(Read(sizeof(long)));
    public float ReadFloat() => BinaryPrimitives.ReadSingleLittleEndian(Read(sizeof(float)));
    public double ReadDouble() => BinaryPrimitives.ReadDoubleLittleEndian(Read(sizeof(double)));

    public string ReadString()
    {
        // The count is in bytes, not characters. A negative one throws OverflowException when the
        // array is made.
        var bytes = new byte[ReadShort()];
        // With false a short stream does not throw, and the rest of the array stays zero.
        BaseStream.ReadAtLeast(bytes, bytes.Length, false);
        return encoding.GetString(bytes);
    }

    public byte[] ReadByteArray()
    {
        var bytes = new byte[ReadCount()];
        BaseStream.ReadAtLeast(bytes, bytes.Length, false);
        return bytes;
    }

    public int[] ReadIntArray()
    {
        var numbers = new int[ReadCount()];
        for (var i = 0; i < numbers.Length; i++)
            numbers[i] = ReadInt();
        return numbers;
    }

    public long[] ReadLongArray()
    {
        var numbers = new long[ReadCount()];
        for (var i = 0; i < numbers.Length; i++)
            numbers[i] = ReadLong();
        return numbers;
    }

    /// <summary>A count that the whole stream could not fill is a mistake, and no reason to take all memory.</summary>
    public int ReadCount()
    {
        var count = ReadInt();
        // Compares elements with bytes: in a stream of 100 bytes a count of 101 is refused and 100
        // passes, whatever the size of an element. Streams that cannot seek are not checked.
        if (BaseStream.CanSeek && count > BaseStream.Length)
            throw new InvalidDataException($"{count} elements cannot be in {BaseStream.Length} bytes.");
        return count;
    }

    public long Seek(long offset, SeekOrigin origin) => BaseStream.Seek(offset, origin);
    public void Close() => BaseStream.Close();
    public void Dispose() => Close();

    private ReadOnlySpan<byte> Read(int count)
    {
        var bytes = buffer.AsSpan(0, count);
        var read = BaseStream.ReadAtLeast(bytes, count, false);
        // The buffer still holds bytes of earlier reads, which would otherwise get into the
        // number. With just 01 02 left, ReadInt gives 513.
        bytes[read..].Clear();
        return bytes;
    }
}
