/*
 * Builds a gettext template in memory and writes it to a file. The constructor lays down the
 * header entry and its headers, AddString appends texts, and WriteOut prints the entries in the
 * order they were added. Extra headers therefore belong before the first text.
 */
using System.Globalization;
using System.Text;

namespace YomriI18n;

/// <summary>Collects texts into a catalogue template, which translators fill.</summary>
public sealed class YomriPotGenerator
{
    private readonly bool removeDuplicate;
    private readonly List<PotEntry> entries = [];
    /// <summary>
    /// Maps a text to its latest entry, so that the warning can name where it occurred last.
    /// Equality is that of PotTranslate.
    /// </summary>
    private readonly Dictionary<PotTranslate, PotTranslate> keySet = [];

    /// <param name="allowDup">Writes a text as often as it is added.</param>
    public YomriPotGenerator(string projectName, string teamName, bool allowDup)
    {
        // Must come first, as the headers are written below it. It bypasses AddString, so the
        // duplicate check does not know it.
        entries.Add(new PotTranslate("") { Flag = "fuzzy" });
        AddHeader("Project-Id-Version", projectName);
        // Date and time take 16 characters and "+02" three more, so the colon of "+02:00" is at
        // index 19; without it the offset reads "+0200", as PO headers have it.
        AddHeader("POT-Creation-Date", DateTimeOffset.Now.ToString("yyyy-MM-dd HH:mmzzz", CultureInfo.InvariantCulture).Remove(19, 1));
        AddHeader("Language-Team", teamName);
        AddHeader("Language", "zh_CN");
        AddHeader("Content-Type", "text/plain; charset=UTF-8");
        AddHeader("Content-Transfer-Encoding", "8bit");
        AddHeader("Plural-Forms", "nplurals=2; plural=n != 1;");
        AddHeader("X-Poedit-KeywordsList",
            "GetString;GetPluralString:1,2;GetParticularString:1c,2;GetParticularPluralString:1c,2,3;_;_n:1,2;_p:1c,2;_pn:1c,2,3");
        removeDuplicate = !allowDup;
    }

    public void AddString(string msg) => AddString(new PotTranslate(msg));
    public void AddString(string msg, string reference) => AddString(new PotTranslate(msg, reference));

    public void AddString(PotTranslate entry)
    {
        if (keySet.TryGetValue(entry, out var last))
        {
            Log.LogWarning($"Duplicated translate message {entry.MsgID} ({entry.Context}) in {entry.Reference}. Last occur: {last.Reference}");
            if (removeDuplicate)
                return;
        }
        keySet[entry] = entry;
        entries.Add(entry);
    }

    public void AddHeader(string key, string value) => AddHeader(new PotHeader(key, value));
    public void AddHeader(PotHeader header) => entries.Add(header);

    public void WriteOut(string path)
    {
        // A bare file name has an empty folder part, which CreateDirectory would reject.
        if (Path.GetDirectoryName(path) is { Length: > 0 } folder)
            Directory.CreateDirectory(folder);
        using var writer = new StreamWriter(path, false, new UTF8Encoding(false));
        for (var i = 0; i < entries.Count; i++)
        {
            // A blank line closes the header block, just before the first text that follows a
            // header.
            if (i > 0 && entries[i - 1] is PotHeader && entries[i] is not PotHeader)
                writer.WriteLine();
            writer.WriteLine(entries[i]);
        }
    }
}
