/*
 * Parses saved text step by step as a serializer asks for it. ReadBsonType does the scanning: it
 * passes a name and a whole scalar, or just the opening bracket of a document or list, and keeps
 * the results in CurrentName, CurrentBsonType and scalar. The other Read methods check the type,
 * hand out what was kept and let FinishValue step over the comma. State enforces the order: Type,
 * Name inside documents, Value, then Type again, until the outermost bracket closes and it is
 * Done. One reader serves one document and takes no line after the one on which that document
 * ends.
 */
using System.Globalization;
using System.Runtime.CompilerServices;
using System.Text;
using MongoDB.Bson;
using MongoDB.Bson.IO;

namespace Lumo.Logic.Serialization;

/// <summary>
/// Reads the next document that <see cref="SerializeHelper.ToBson"/> wrote, and nothing else: a battle is a million characters, and the
/// library's own reader makes several objects of each word. Each document begins on a line of its own; most are one long line.
/// </summary>
internal sealed partial class SaveTextReader(TextReader document) : BsonReader(JsonReaderSettings.Defaults)
{
    /// <summary>Whoever reads a document calls itself for each level of nesting, so a file of nothing but brackets would end the whole game.</summary>
    public const int MAX_DEPTH = 200;

    private const string LONG_START = "NumberLong(";

    // The same few names and identifiers come again and again.
    private readonly HashSet<string>.AlternateLookup<ReadOnlySpan<char>> texts = new HashSet<string>().GetAlternateLookup<ReadOnlySpan<char>>();
    // Those that were read so far, since a bookmark can lead back to them.
    private readonly List<string> lines = [];
    private string line = "";
    private int lineIndex = -1;
    /// <summary>
    /// Index in the line of the next character to take. At first it equals the length of the empty
    /// line, so the first PeekMark fetches a line.
    /// </summary>
    private int position;
    // The documents and lists that the reader is in, from the outermost.
    private readonly bool[] isList = new bool[MAX_DEPTH + 1];
    /// <summary>
    /// 0 outside the outermost document, so isList[0] stays false.
    /// </summary>
    private int depth;
    /// <summary>
    /// What TakeValue read last. A null leaves the old content here, which ReadNull ignores.
    /// </summary>
    private Scalar scalar;

    private char EndMark => isList[depth] ? ']' : '}';

    /// <summary>
    /// Moves on to the next value. In a document, "a" : 5 sets CurrentName to a, the type to Int32
    /// and scalar.Whole to 5, and State becomes Name. Elements of a list have no name, so State
    /// goes straight to Value.
    /// </summary>
    public override BsonType ReadBsonType()
    {
        if (State == BsonReaderState.Initial)
        {
            if (PeekMark() is not '{' and var first)
                throw new FormatException($"A saved document begins with '{first}'.");
            State = BsonReaderState.Type;
        }
        Expect(BsonReaderState.Type);
        // The closing bracket is only looked at here. Leave takes it, once the end is read.
        if (depth > 0 && PeekMark() == EndMark)
        {
            State = isList[depth] ? BsonReaderState.EndOfArray : BsonReaderState.EndOfDocument;
            return CurrentBsonType = BsonType.EndOfDocument;
        }
        var isNamed = depth > 0 && !isList[depth];
        if (isNamed)
        {
            Take('"');
            CurrentName = TakeText();
            Take(':');
        }
        CurrentBsonType = TakeValue(PeekMark());
        State = isNamed ? BsonReaderState.Name : BsonReaderState.Value;
        return CurrentBsonType;
    }

    public override string ReadName(INameDecoder nameDecoder)
    {
        // ReadBsonType has taken the name already, so only State moves on, and the decoder is told
        // the name instead of decoding it.
        SkipName();
        nameDecoder.Inform(CurrentName);
        return CurrentName;
    }

    public override void SkipName()
    {
        if (State == BsonReaderState.Type)
            ReadBsonType();
        Expect(BsonReaderState.Name);
        State = BsonReaderState.Value;
    }

    public override void SkipValue()
    {
        Expect(BsonReaderState.Value);
        if (CurrentBsonType is not (BsonType.Document or BsonType.Array))
        {
            // The text of a scalar was passed when its type was read, so only the comma is left.
            FinishValue();
            return;
        }
        var isList = CurrentBsonType == BsonType.Array;
        Enter(isList);
        // Goes down by recursion, which Enter limits to MAX_DEPTH levels.
        while (ReadBsonType() != BsonType.EndOfDocument)
        {
            if (!isList)
                SkipName();
            SkipValue();
        }
        Leave();
    }

    public override void ReadStartDocument()
    {
        VerifyBsonType(nameof(ReadStartDocument), BsonType.Document);
        Enter(false);
    }

    public override void ReadStartArray()
    {
        VerifyBsonType(nameof(ReadStartArray), BsonType.Array);
        Enter(true);
    }

    public override void ReadEndDocument()
    {
        if (State == BsonReaderState.Type)
            ReadBsonType();
        Expect(BsonReaderState.EndOfDocument);
        Leave();
    }

    public override void ReadEndArray()
    {
        if (State == BsonReaderState.Type)
            ReadBsonType();
        Expect(BsonReaderState.EndOfArray);
        Leave();
    }

    public override void ReadNull() => ReadScalar(BsonType.Null);
    public override bool ReadBoolean() => ReadScalar(BsonType.Boolean).Whole != 0;
    /// <summary>
    /// The cast loses nothing, since TakeNumber reports Int32 only for numbers that fit, and
    /// VerifyBsonType throws for another type.
    /// </summary>
    public override int ReadInt32() => (int)ReadScalar(BsonType.Int32).Whole;
    public override long ReadInt64() => ReadScalar(BsonType.Int64).Whole;
    public override double ReadDouble() => ReadScalar(BsonType.Double).Real;
    public override string ReadString() => ReadScalar(BsonType.String).Text!;

    public override BsonReaderBookmark GetBookmark() => new Bookmark(this);

    /// <summary>
    /// Going back only resets indexes, since the lines are kept. The mark does not hold isList:
    /// Enter sets the deeper entries again, but the reader must still be inside the document or
    /// list in which the mark was made.
    /// </summary>
    public override void ReturnToBookmark(BsonReaderBookmark bookmark)
    {
        var mark = (Bookmark)bookmark;
        (State, CurrentBsonType, CurrentName) = (mark.State, mark.CurrentBsonType, mark.CurrentName);
        (lineIndex, position, depth, scalar) = (mark.LineIndex, mark.Position, mark.Depth, mark.Scalar);
        // A mark from before the first line has no entry in lines; TakeLine then begins again with
        // index 0.
        line = lineIndex < 0 ? "" : lines[lineIndex];
    }

    public override bool IsAtEndOfFile() => State == BsonReaderState.Done;
    public override void Close() => State = BsonReaderState.Closed;

    private void Expect(BsonReaderState expected)
    {
        if (State != expected)
            throw new InvalidOperationException($"A saved document is read as if it were at a {expected}, but it is at a {State}.");
    }

    private Scalar ReadScalar(BsonType type, [CallerMemberName] string method = "")
    {
        VerifyBsonType(method, type);
        FinishValue();
        return scalar;
    }

    private void Enter(bool entersList)
    {
        if (depth == MAX_DEPTH)
            throw new FormatException("A saved document is nested too deeply.");
        // Inside brackets depth runs from 1 to MAX_DEPTH, hence the one extra entry in isList.
        isList[++depth] = entersList;
        State = BsonReaderState.Type;
    }

    private void Leave()
    {
        // EndMark depends on depth, so the bracket is taken before depth falls. FinishValue then
        // looks for the mark of the level around it.
        Take(EndMark);
        depth--;
        FinishValue();
    }

    /// <summary>
    /// Stops before the next element or the closing bracket. In [1, 2] it takes the comma after 1,
    /// but after 2 it leaves the bracket for Leave.
    /// </summary>
    private void FinishValue()
    {
        State = depth == 0 ? BsonReaderState.Done : BsonReaderState.Type;
        if (depth == 0)
        {
            // Checks only the rest of this line. PeekMark would go on to the next line and so take
            // the beginning of another document, or throw where the text ends.
            if (!line.AsSpan(position).IsWhiteSpace())
                throw new FormatException("Something follows a saved document.");
        }
        else if (PeekMark() != EndMark)
        {
            Take(',');
        }
    }

    private BsonType TakeValue(char first)
    {
        switch (first)
        {
            case '{':
                position++;
                return BsonType.Document;
            case '[':
                position++;
                return BsonType.Array;
            case '"':
                position++;
                scalar = new Scalar(Text: TakeText());
                return BsonType.String;
        }
        // A stray comma gives an empty word, which TakeNumber refuses.
        var word = TakeWord();
        if (word is "null")
            return BsonType.Null;
        if (word is "true" or "false")
        {
            scalar = new Scalar(word is "true" ? 1 : 0);
            return BsonType.Boolean;
        }
        return TakeNumber(word);
    }

    /// <summary>
    /// Tells the types apart by spelling: 5 is an Int32, 5000000000 and NumberLong(5) are Int64,
    /// 5.0 and 1E+17 are doubles.
    /// </summary>
    private BsonType TakeNumber(ReadOnlySpan<char> word)
    {
        // StartsWith is false for an empty word, so word[^1] always has a character to look at.
        var isLong = word.StartsWith(LONG_START) && word[^1] == ')';
        if (isLong)
            word = word[LONG_START.Length..^1].Trim('"');
        if (long.TryParse(word, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out var whole))
        {
            scalar = new Scalar(whole);
            return isLong || whole != (int)whole ? BsonType.Int64 : BsonType.Int32;
        }
        if (isLong || !double.TryParse(word, NumberStyles.Float, CultureInfo.InvariantCulture, out var real))
            throw new FormatException($"A saved document has '{word}' in the place of a value.");
        scalar = new Scalar(Real: real);
        return BsonType.Double;
    }

    // The next character that is no space.
    private char PeekMark()
    {
        while (true)
        {
            if (position == line.Length)
                TakeLine();
            else if (char.IsWhiteSpace(line[position]))
                position++;
            else
                return line[position];
        }
    }

    private void TakeLine()
    {
        // After a return to a bookmark, the kept lines are gone through again before another one
        // is read.
        if (++lineIndex == lines.Count)
        {
            lines.Add(document.ReadLine()
                ?? throw new FormatException(State == BsonReaderState.Initial ? "There is no saved document." : "A saved document ends too early."));
        }
        line = lines[lineIndex];
        position = 0;
    }

    private void Take(char mark)
    {
        if (PeekMark() != mark)
            throw new FormatException($"A saved document has '{line[position]}' in the place of '{mark}'.");
        position++;
    }

    private ReadOnlySpan<char> TakeWord()
    {
        var rest = line.AsSpan(position);
        // Quotes and round brackets do not end a word, so NumberLong("5000000000") stays in one
        // piece.
        var length = rest.IndexOfAny(" \t,]}");
        if (length < 0)
            length = rest.Length;
        position += length;
        return rest[..length];
    }

    // From behind the first quote to behind the last one.
    private string TakeText()
    {
        var rest = line.AsSpan(position);
        var length = rest.IndexOfAny('"', '\\');
        // The position has not moved yet, so the slower way starts at the first letter again. It
        // also gets a text without an end, for which TakeLetter throws.
        if (length < 0 || rest[length] == '\\')
            return TakeEscapedText();
        position += length + 1;
        // The lookup takes a span, so a text that was seen before needs no new string.
        if (!texts.TryGetValue(rest[..length], out var text))
            texts.Set.Add(text = rest[..length].ToString());
        return text;
    }

    /// <summary>
    /// Builds a new string each time, without the table of known texts: a\"b" gives a"b.
    /// </summary>
    private string TakeEscapedText()
    {
        var text = new StringBuilder();
        while (TakeLetter() is var next and not '"')
            text.Append(next == '\\' ? TakeEscaped(TakeLetter()) : next);
        return text.ToString();
    }

    /// <summary>
    /// Turns what follows a backslash into one character: u0041 becomes A, and a mark without a
    /// case of its own, such as a quote or a second backslash, stands for itself.
    /// </summary>
    private char TakeEscaped(char mark)
    {
        switch (mark)
        {
            case 'b': return '\b';
            case 'f': return '\f';
            case 'n': return '\n';
            case 'r': return '\r';
            case 't': return '\t';
            case 'u':
                // The four calls run from left to right, so the digits keep their order. Anything
                // but hexadecimal digits throws a FormatException.
                return (char)ushort.Parse(
                    [TakeLetter(), TakeLetter(), TakeLetter(), TakeLetter()], NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture);
            default: return mark;
        }
    }

    /// <summary>
    /// Does not go on to the next line, so a text must end on the line where it begins.
    /// </summary>
    private char TakeLetter() =>
        position < line.Length ? line[position++] : throw new FormatException("A text in a saved document does not end.");

    /// <summary>
    /// The type tells which part counts. Whole also carries a boolean, as 1 or 0.
    /// </summary>
    private readonly record struct Scalar(long Whole = 0, double Real = 0, string? Text = null);

    private sealed class Bookmark(SaveTextReader reader) : BsonReaderBookmark(reader.State, reader.CurrentBsonType, reader.CurrentName)
    {
        public int LineIndex { get; } = reader.lineIndex;
        public int Position { get; } = reader.position;
        public int Depth { get; } = reader.depth;
        public Scalar Scalar { get; } = reader.scalar;
    }
}
