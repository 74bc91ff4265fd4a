/*
 * Turns a value and everything below it into the bytes that NBTMapper reads back. ToBytes puts
 * type and name before the value, while GetValueBytes gives the value alone, which is also what
 * NBTWriter uses. Compounds recurse through ToBytes, since their entries carry names, and lists
 * through GetValueBytes, since their elements share one type byte at the front.
 */
using System.Text;

namespace Lumo.NBT;

// The value as it stands in files.
public sealed partial class NBTData
{
    public byte[] ToBytes(Encoding encoding) => ToBytes(string.Empty, encoding);

    /// <summary>
    /// In UTF-8 on a little-endian machine, the byte 5 named "a" gives 01, then 01 00 and 61 for
    /// the name, then 05.
    /// </summary>
    public byte[] ToBytes(string name, Encoding encoding) =>
        CombineBytes([(byte)DataType], Tool.StringToBytes(name, encoding), GetValueBytes(encoding));

    /// <summary>Without type and name.</summary>
    public byte[] GetValueBytes(Encoding encoding) => value switch
    {
        byte number => [number],
        short number => BitConverter.GetBytes(number),
        int number => BitConverter.GetBytes(number),
        long number => BitConverter.GetBytes(number),
        float number => BitConverter.GetBytes(number),
        double number => BitConverter.GetBytes(number),
        string text => Tool.StringToBytes(text, encoding),
        byte[] bytes => CombineBytes(BitConverter.GetBytes(bytes.Length), bytes),
        int[] ints => CombineBytes([BitConverter.GetBytes(ints.Length), .. ints.Select(BitConverter.GetBytes)]),
        long[] longs => CombineBytes([BitConverter.GetBytes(longs.Length), .. longs.Select(BitConverter.GetBytes)]),
        List<NBTData> list => CombineBytes([
            [(byte)(list.Count > 0 ? list[0].DataType : NBTType.None)],
            BitConverter.GetBytes(list.Count),
            .. list.Select(item => item.GetValueBytes(encoding))]),
        OrderedDictionary<string, NBTData> compound => CombineBytes([.. compound.Select(entry => entry.Value.ToBytes(entry.Key, encoding)), [0]]),
        _ => [],
    };

    public static byte[] CombineBytes(params byte[][] parts)
    {
        // The lengths are summed first, so one array is enough and the parts are copied once at
        // this level.
        var all = new byte[parts.Sum(static part => part.Length)];
        var index = 0;
        foreach (var part in parts)
        {
            part.CopyTo(all, index);
            index += part.Length;
        }

        return all;
    }

    public static class Tool
    {
        /// <summary>Throws when the text is too long for its count.</summary>
        public static byte[] StringToBytes(string text, Encoding encoding)
        {
            var bytes = encoding.GetBytes(text);
            // The count is in encoded bytes, not characters, and goes up to 32767. Beyond that the
            // checked cast throws OverflowException instead of writing a wrapped count.
            return CombineBytes(BitConverter.GetBytes(checked((short)bytes.Length)), bytes);
        }
    }
}
