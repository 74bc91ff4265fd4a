using System.Globalization;
using System.Text;
using MongoDB.Bson;
using MongoDB.Bson.IO;

namespace Lumo.Logic.Serialization;

/// <summary>
/// Writes saved objects as text, as the library's own writer does. That one looks at each number with a regular expression, and at each
/// letter of each name.
/// </summary>
internal sealed partial class SaveTextWriter(StringBuilder text, bool isIndented)
    : BsonWriter(new JsonWriterSettings { MaxSerializationDepth = SaveTextReader.MAX_DEPTH })
{
    // From here on numbers are written with an exponent.
    private const double LONGEST = 1e17;

    // By depth.
    private readonly bool[] isList = new bool[SaveTextReader.MAX_DEPTH + 1];
    private bool isFirst = true;

    public override long Position => text.Length;

    public override void WriteName(string name)
    {
        base.WriteName(name);
        if (!isFirst)
            text.Append(',');
        StartLine();
        AppendText(name);
        text.Append(" : ");
    }

    public override void WriteStartDocument() => Enter('{', false);
    public override void WriteStartArray() => Enter('[', true);

    public override void WriteEndDocument()
    {
        base.WriteEndDocument();
        if (isFirst)
            text.Append(' ');
        else
            StartLine();
        text.Append('}');
        FinishValue();
    }

    public override void WriteEndArray()
    {
        base.WriteEndArray();
        text.Append(']');
        FinishValue();
    }

    public override void WriteNull() => WriteWord("null");
    public override void WriteBoolean(bool value) => WriteWord(value ? "true" : "false");

    public override void WriteInt32(int value)
    {
        StartValue();
        text.Append(value);
        FinishValue();
    }

    public override void WriteInt64(long value)
    {
        StartValue();
        var quote = value == (int)value ? "" : "\"";
        text.Append("NumberLong(").Append(quote).Append(value).Append(quote).Append(')');
        FinishValue();
    }

    public override void WriteDouble(double value)
    {
        StartValue();
        Span<char> number = stackalloc char[32];
        value.TryFormat(number, out var length, "G17", CultureInfo.InvariantCulture);
        text.Append(number[..length]);
        if (double.IsInteger(value) && Math.Abs(value) < LONGEST)
            text.Append(".0");
        FinishValue();
    }

    public override void WriteString(string value)
    {
        StartValue();
        AppendText(value);
        FinishValue();
    }

    public override void Flush() { }
    public override void Close() => State = BsonWriterState.Closed;

    private void WriteWord(string word)
    {
        StartValue();
        text.Append(word);
        FinishValue();
    }

    private void Enter(char mark, bool startsList)
    {
        StartValue();
        text.Append(mark);
        if (startsList)
            base.WriteStartArray();
        else
            base.WriteStartDocument();
        isList[SerializationDepth] = startsList;
        isFirst = true;
        State = startsList ? BsonWriterState.Value : BsonWriterState.Name;
    }

    private void StartValue()
    {
        if (isList[SerializationDepth] && !isFirst)
            text.Append(", ");
    }

    private void FinishValue()
    {
        isFirst = false;
        State = SerializationDepth == 0 ? BsonWriterState.Done : isList[SerializationDepth] ? BsonWriterState.Value : BsonWriterState.Name;
    }

    private void StartLine()
    {
        if (isIndented)
            text.AppendLine().Append(' ', 2 * SerializationDepth);
        else
            text.Append(' ');
    }

    private void AppendText(string value)
    {
        if (IsPlain(value))
            text.Append('"').Append(value).Append('"');
        else
            text.Append(value.ToJson());
    }

    private static bool IsPlain(string value)
    {
        foreach (var letter in value)
        {
            if (letter is < ' ' or > '~' or '"' or '\\')
                return false;
        }
        return true;
    }
}
