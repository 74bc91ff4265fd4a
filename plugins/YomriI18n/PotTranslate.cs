using System.Text;

namespace YomriI18n;

/// <summary>A text to be translated. It is the same as another of the same words in the same context.</summary>
public sealed class PotTranslate(string msgid, string? reference = null, string? extractedComment = null, string? context = null, string? msgidPlural = null)
    : PotEntry, IEquatable<PotTranslate>
{
    public string MsgID { get; } = msgid;
    public string? MsgIDPlural { get; } = msgidPlural;
    public string? Context { get; } = context;

    /// <summary>Where it is used.</summary>
    public string? Reference { get; } = reference;

    public string? TranslatorComment { get; init; }
    public string? ExtractedComment { get; } = extractedComment;
    public string? Flag { get; init; }

    public bool Equals(PotTranslate? other) => other is not null && MsgID == other.MsgID && (Context ?? "") == (other.Context ?? "");
    public override bool Equals(object? obj) => Equals(obj as PotTranslate);
    public override int GetHashCode() => HashCode.Combine(MsgID, Context ?? "");

    public override string ToString()
    {
        var text = new StringBuilder();
        WriteComment(text, "# ", TranslatorComment);
        WriteComment(text, "#. ", ExtractedComment);
        if (!string.IsNullOrEmpty(Flag))
            text.Append("#, ").Append(Flag).Append('\n');
        WriteComment(text, "#: ", Reference);
        if (!string.IsNullOrEmpty(Context))
            WriteQuoted(text, "msgctxt", Context);
        WriteQuoted(text, "msgid", MsgID);
        if (string.IsNullOrEmpty(MsgIDPlural))
            return text.Append("msgstr \"\"\n").ToString();
        WriteQuoted(text, "msgid_plural", MsgIDPlural);
        return text.Append("msgstr[0] \"\"\nmsgstr[1] \"\"\n").ToString();
    }

    private static void WriteComment(StringBuilder text, string sign, string? comment)
    {
        foreach (var line in string.IsNullOrEmpty(comment) ? [] : comment.Split('\n'))
            text.Append(sign).Append(line).Append('\n');
    }

    private static void WriteQuoted(StringBuilder text, string keyword, string value)
    {
        var lines = value.Replace(@"\", @"\\").Replace("\"", "\\\"").Split('\n');
        text.Append(keyword).Append(" \"").Append(lines.Length == 1 ? lines[0] : "").Append("\"\n");
        for (var i = 0; lines.Length > 1 && i < lines.Length; i++)
        {
            var isLast = i == lines.Length - 1;
            if (!isLast || lines[i].Length > 0)
                text.Append('"').Append(lines[i]).Append(isLast ? "\"\n" : "\\n\"\n");
        }
    }
}
