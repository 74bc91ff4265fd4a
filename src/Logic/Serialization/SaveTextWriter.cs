/*
 * Turns the calls of a serializer into text such as { "a" : 1, "b" : [2, 3] } and sends it
 * straight to the TextWriter. Values pass through StartValue and FinishValue, which put commas
 * into lists and set State; in documents WriteName puts the commas. The base class counts
 * SerializationDepth, which is the index into isList, and isFirst tells whether the innermost open
 * document or list is still empty. Numbers are spelled so that SaveTextReader finds the same type
 * again.
 */
using System.Globalization;
using MongoDB.Bson;
using MongoDB.Bson.IO;

namespace Lumo.Logic.Serialization;

/// <summary>
/// Writes saved objects as text, which <see cref="SaveTextReader"/> reads. It is what the library's own writer makes, but that one takes a
/// regular expression to each number.
/// </summary>
internal sealed partial class SaveTextWriter(TextWriter text, bool isIndented)
    : BsonWriter(new JsonWriterSettings { MaxSerializationDepth = SaveTextReader.MAX_DEPTH })
{
    // From here on numbers are written with an exponent.
    private const double LONGEST = 1e17;

    // By depth.
    private readonly bool[] isList = new bool[SaveTextReader.MAX_DEPTH + 1];
    private bool isFirst = true;

    public override long Position => throw new NotSupportedException();

    public override void WriteName(string name)
    {
        base.WriteName(name);
        if (!isFirst)
            text.Write(',');
        StartLine();
        WriteText(name);
        text.Write(" : ");
    }

    public override void WriteStartDocument() => Enter('{', false);
    public override void WriteStartArray() => Enter('[', true);

    public override void WriteEndDocument()
    {
        // Lowers SerializationDepth, so the bracket is indented by two spaces less than the
        // elements. isFirst still speaks of the document that ends here: an empty one becomes { }.
        base.WriteEndDocument();
        if (isFirst)
            text.Write(' ');
        else
            StartLine();
        text.Write('}');
        FinishValue();
    }

    public override void WriteEndArray()
    {
        base.WriteEndArray();
        text.Write(']');
        FinishValue();
    }

    public override void WriteNull() => WriteWord("null");
    public override void WriteBoolean(bool value) => WriteWord(value ? "true" : "false");

    // A bare 5 would be read as an Int32, so a long is wrapped. Outside the range of an int its
    // digits are quoted too, as in NumberLong("5000000000").
    public override void WriteInt64(long value) => WriteWord(value == (int)value ? $"NumberLong({value})" : $"NumberLong(\"{value}\")");

    public override void WriteInt32(int value)
    {
        Span<char> number = stackalloc char[32];
        value.TryFormat(number, out var length, default, CultureInfo.InvariantCulture);
        WriteWord(number[..length]);
    }

    public override void WriteDouble(double value)
    {
        Span<char> number = stackalloc char[32];
        value.TryFormat(number, out var length, "G17", CultureInfo.InvariantCulture);
        // G17 writes 5.0 as 5, which would be read as an Int32, so the ending is added again. From
        // 1E+17 on the exponent already marks a double.
        if (double.IsInteger(value) && Math.Abs(value) < LONGEST)
        {
            number[length++] = '.';
            number[length++] = '0';
        }
        WriteWord(number[..length]);
    }

    public override void WriteString(string value)
    {
        StartValue();
        WriteText(value);
        FinishValue();
    }

    public override void Flush() { }
    public override void Close() => State = BsonWriterState.Closed;

    private void WriteWord(ReadOnlySpan<char> word)
    {
        StartValue();
        text.Write(word);
        FinishValue();
    }

    private void Enter(char mark, bool startsList)
    {
        StartValue();
        text.Write(mark);
        if (startsList)
            base.WriteStartArray();
        else
            base.WriteStartDocument();
        // The base call has raised SerializationDepth, or thrown above MAX_DEPTH, so this is the
        // entry of the new level. StartValue had to run before, for the level around it.
        isList[SerializationDepth] = startsList;
        isFirst = true;
        State = startsList ? BsonWriterState.Value : BsonWriterState.Name;
    }

    private void StartValue()
    {
        if (isList[SerializationDepth] && !isFirst)
            text.Write(", ");
    }

    private void FinishValue()
    {
        // Right after a nested document or list as well, since the level around it now holds at
        // least that one.
        isFirst = false;
        State = SerializationDepth == 0 ? BsonWriterState.Done : isList[SerializationDepth] ? BsonWriterState.Value : BsonWriterState.Name;
    }

    private void StartLine()
    {
        if (isIndented)
            text.Write("\r\n" + new string(' ', 2 * SerializationDepth));
        else
            text.Write(' ');
    }

    private void WriteText(string value)
    {
        if (IsPlain(value))
        {
            text.Write('"');
            text.Write(value);
            text.Write('"');
        }
        else
        {
            // ToJson adds the quotes itself. Line breaks must be escaped, because SaveTextReader
            // ends a text with its line.
            text.Write(value.ToJson());
        }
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
