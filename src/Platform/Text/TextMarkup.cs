using System.Globalization;
using System.Text;

namespace Lumo.Platform.Text;

/// <summary>
/// Reads rich text. There are color=, b, u and link= with their ends, and space=, sprite= (with index=) and br alone. Anything else
/// in angle brackets is written as it stands.
/// </summary>
internal sealed class TextMarkup
{
    // Longer ones are no tags, so a stray "<" costs nothing.
    private const int MAX_TAG = 256;

    private readonly string text;
    private readonly List<TextPiece> pieces = [];
    private readonly List<(string Id, int First, int End)> links = [];
    private readonly Stack<TextColor> colors = [];
    private int bold, underlined;
    private int link = -1;

    private TextMarkup(string text) => this.text = text;

    public static (TextPiece[] Pieces, TextLink[] Links) Read(string text, bool isRich)
    {
        var reader = new TextMarkup(text);
        for (var i = 0; i < text.Length;)
            i += isRich && text[i] == '<' && reader.ReadTag(i) is > 0 and var length ? length : reader.ReadCharacter(i);
        reader.EndLink();
        return ([.. reader.pieces], [.. reader.links.Select(l => new TextLink(l.Id, l.First, l.End - l.First))]);
    }

    private TextStyle Style => new(colors.Count > 0 ? colors.Peek() : null, bold > 0, underlined > 0, link);

    private int ReadCharacter(int at)
    {
        if (text[at] == '\r' && at + 1 < text.Length && text[at + 1] == '\n')
            return Add(PieceKind.NewLine, at, 2, '\n');
        // Half a pair shows as a replacement character.
        Rune.DecodeFromUtf16(text.AsSpan(at), out var rune, out var length);
        return Add(rune.Value is '\n' or '\r' ? PieceKind.NewLine : PieceKind.Character, at, length, rune.Value);
    }

    private int Add(PieceKind kind, int at, int length, int codePoint, InlineSprite? sprite = null, float extra = 0)
    {
        pieces.Add(new(kind, at, length, codePoint, Style) { Sprite = sprite, Extra = extra });
        return length;
    }

    /// <summary>How long the tag is; 0 where there is none.</summary>
    private int ReadTag(int at)
    {
        var end = text.AsSpan(at, Math.Min(MAX_TAG, text.Length - at)).IndexOf('>');
        if (end < 2)
            return 0;
        var length = end + 1;
        var tag = text.AsSpan(at + 1, end - 1);
        var isEnd = tag[0] == '/';
        if (isEnd)
            tag = tag[1..];
        var split = tag.IndexOfAny('=', ' ');
        var name = split < 0 ? tag : tag[..split];
        var value = split >= 0 && tag[split] == '=' ? tag[(split + 1)..].Trim() : [];
        return (isEnd ? End(name) : Begin(name, value, at, length)) ? length : 0;
    }

    private bool Begin(ReadOnlySpan<char> name, ReadOnlySpan<char> value, int at, int length)
    {
        switch (Known(name))
        {
            case "color" when NamedColors.TryRead(Unquote(value), out var color):
                colors.Push(color);
                return true;
            case "b" when value.IsEmpty:
                bold++;
                return true;
            case "u" when value.IsEmpty:
                underlined++;
                return true;
            case "link" when !value.IsEmpty:
                EndLink();
                link = links.Count;
                links.Add((Unquote(value), pieces.Count, pieces.Count));
                return true;
            case "br" or "br/" when value.IsEmpty:
                Add(PieceKind.NewLine, at, length, '\n');
                return true;
            case "space" when float.TryParse(Unquote(value), NumberStyles.Float, CultureInfo.InvariantCulture, out var room) && float.IsFinite(room):
                Add(PieceKind.Space, at, length, ' ', extra: room);
                return true;
            case "sprite" when !value.IsEmpty:
                return AddSprite(value, at, length);
            default:
                return false;
        }
    }

    private bool End(ReadOnlySpan<char> name)
    {
        switch (Known(name))
        {
            case "color":
                colors.TryPop(out _);
                return true;
            case "b":
                bold = Math.Max(0, bold - 1);
                return true;
            case "u":
                underlined = Math.Max(0, underlined - 1);
                return true;
            case "link":
                EndLink();
                return true;
            default:
                return false;
        }
    }

    private bool AddSprite(ReadOnlySpan<char> value, int at, int length)
    {
        var number = 0;
        var split = value.IndexOf(" index=", StringComparison.OrdinalIgnoreCase);
        if (split >= 0 && !int.TryParse(Unquote(value[(split + 7)..]), NumberStyles.None, CultureInfo.InvariantCulture, out number))
            return false;
        if (InlineSprites.Find(Unquote(split < 0 ? value : value[..split]), number) is not { } sprite)
            return false;
        Add(PieceKind.Sprite, at, length, 0xFFFC, sprite);
        return true;
    }

    private void EndLink()
    {
        if (link >= 0)
            links[link] = links[link] with { End = pieces.Count };
        link = -1;
    }

    private static string Known(ReadOnlySpan<char> name)
    {
        foreach (var known in (ReadOnlySpan<string>)["color", "b", "u", "link", "br", "br/", "space", "sprite"])
        {
            if (name.Equals(known, StringComparison.OrdinalIgnoreCase))
                return known;
        }
        return "";
    }

    private static string Unquote(ReadOnlySpan<char> value)
    {
        value = value.Trim();
        return (value is ['"', .., '"'] or ['\'', .., '\''] ? value[1..^1] : value).ToString();
    }
}
