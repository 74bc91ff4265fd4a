/*
 * Converts between gettext's binary catalogues and lists of CatalogEntry. After the header come
 * two tables of length and offset pairs, one for the keys and one for the translations, matched by
 * index. Read takes either byte order and passes lengths and offsets through ReadNumber and
 * ReadText, which throw FormatException when they point outside the bytes. Write leaves out
 * untranslated entries, so reading its result may give fewer than it was handed.
 */
using System.Buffers.Binary;
using System.Text;

namespace Lumo.Platform.Languages;

/// <summary>Reads and writes catalogues in the form that language packs hold (".mo").</summary>
public static class BinaryCatalog
{
    private const uint MARK = 0x950412de;
    private const int HEADER_LENGTH = 28;

    /// <summary>Throws for bytes that are no whole catalogue.</summary>
    public static IReadOnlyList<CatalogEntry> Read(byte[] bytes)
    {
        if (bytes.Length < HEADER_LENGTH)
            throw new FormatException("A catalogue is too short.");
        // The mark reads correctly in only one byte order, and that order then holds for the
        // numbers after it.
        var isBigEndian = BinaryPrimitives.ReadUInt32BigEndian(bytes) == MARK;
        if (!isBigEndian && BinaryPrimitives.ReadUInt32LittleEndian(bytes) != MARK)
            throw new FormatException("A catalogue does not begin like one.");
        var count = ReadNumber(8);
        // An entry needs 8 bytes in each table, so 100 bytes can hold 6 at most. Checked before
        // the array is made, so that a false count cannot claim memory.
        if (count > bytes.Length / 16)
            throw new FormatException("A catalogue is shorter than it says.");
        var texts = ReadNumber(12);
        var translations = ReadNumber(16);
        var entries = new CatalogEntry[count];
        // No text shares its place with another, or a small file could fill the memory.
        var left = bytes.Length;
        for (var i = 0; i < count; i++)
        {
            // A key of "menu", U+0004, "File", a zero and "Files" gives the context "menu", the
            // text "File" and the plural "Files". Without U+0004 contextEnd is -1, and the slice
            // starts at 0.
            var key = ReadText(texts + (8 * i));
            var contextEnd = key.IndexOf('\u0004');
            var forms = key[(contextEnd + 1)..].Split('\0');
            entries[i] = new CatalogEntry(
                contextEnd < 0 ? null : key[..contextEnd], forms[0], forms.Length > 1 ? forms[1] : null, ReadText(translations + (8 * i)).Split('\0'));
        }
        return entries;

        int ReadNumber(int at)
        {
            // The sum of a table's offset and an index can overflow to a negative number, which is
            // caught here too.
            if (at < 0 || at > bytes.Length - 4)
                throw new FormatException("A catalogue is cut short.");
            var number = isBigEndian ? BinaryPrimitives.ReadInt32BigEndian(bytes.AsSpan(at)) : BinaryPrimitives.ReadInt32LittleEndian(bytes.AsSpan(at));
            return number >= 0 ? number : throw new FormatException("A catalogue has a negative length.");
        }

        string ReadText(int at)
        {
            var length = ReadNumber(at);
            var start = ReadNumber(at + 4);
            left -= length;
            // Subtracting the length, rather than adding it to start, keeps the comparison from
            // overflowing.
            return left >= 0 && start <= bytes.Length - length
                ? Encoding.UTF8.GetString(bytes, start, length)
                : throw new FormatException("A text of a catalogue is cut short.");
        }
    }

    public static byte[] Write(IEnumerable<CatalogEntry> entries)
    {
        // Readers may look texts up by halving, so they are in the order of their bytes.
        var all = entries.Where(entry => entry.IsTranslated)
            .Select(entry => (
                Text: Encoding.UTF8.GetBytes(entry.TextPlural is null ? entry.Key : $"{entry.Key}\0{entry.TextPlural}"),
                Translation: Encoding.UTF8.GetBytes(string.Join('\0', entry.Translations))))
            .OrderBy(entry => Convert.ToHexString(entry.Text), StringComparer.Ordinal)
            .ToArray();
        // With two entries the translations' table starts at 28 + 16 = 44 and the first text at
        // 60.
        var translations = HEADER_LENGTH + (8 * all.Length);
        var place = translations + (8 * all.Length);
        var result = new MemoryStream();
        var writer = new BinaryWriter(result);
        foreach (var number in new[] { unchecked((int)MARK), 0, all.Length, HEADER_LENGTH, translations, 0, place })
            writer.Write(number);
        // This loop and the next must go through the texts in the same order, since the offsets
        // are worked out before the texts are written. The extra 1 is the closing zero, which the
        // length leaves out.
        foreach (var text in all.Select(entry => entry.Text).Concat(all.Select(entry => entry.Translation)))
        {
            writer.Write(text.Length);
            writer.Write(place);
            place += text.Length + 1;
        }
        foreach (var text in all.Select(entry => entry.Text).Concat(all.Select(entry => entry.Translation)))
        {
            writer.Write(text);
            writer.Write((byte)0);
        }
        return result.ToArray();
    }
}
