namespace Lumo.Platform.Text;

public sealed partial class MeasuredText
{
    private TextLayout Place(List<Span> spans, float size, in Rect box)
    {
        var metrics = Format.Font.GetMetrics(size);
        var step = metrics.LineHeight * Format.LineSpacing;
        var shown = Format.Overflow == TextOverflow.Overflow ? spans.Count : CountShown(spans.Count, size, box.Height);
        var height = GetHeight(shown, size);
        var top = Format.Vertical switch
        {
            VerticalAlignment.Top => box.YMax,
            VerticalAlignment.Bottom => box.Y + height,
            _ => box.Center.Y + height / 2,
        };

        var characters = new TextCharacter[pieces.Length];
        var lines = new TextLine[spans.Count];
        for (var i = 0; i < spans.Count; i++)
        {
            var span = spans[i];
            var baseLine = top - metrics.Ascent - i * step;
            var cut = Cut(span, size, box.Width, isLast: i == shown - 1 && shown < spans.Count);
            var foot = baseLine - metrics.Descent;
            var x = box.X + (box.Width - cut.Width) * Share(Format.Horizontal);
            lines[i] = new(span.First, span.End - span.First, new(x, foot, cut.Width, metrics.Ascent + metrics.Descent), baseLine)
            {
                Dots = i < shown ? x + cut.Dots : null,
            };
            for (var c = span.First; c < span.End; c++)
            {
                var isShown = i < shown && c < cut.End;
                var advance = isShown ? pieces[c].GetAdvance(size) : 0;
                characters[c] = new(pieces[c].Index, pieces[c].Length, i, new(x, foot, advance, metrics.Ascent + metrics.Descent), isShown);
                x += advance;
            }
        }
        return new(this, box, size, characters, lines, shown);
    }

    private int CountShown(int lines, float size, float height)
    {
        while (lines > 1 && GetHeight(lines, size) > height + SLACK)
            lines--;
        return lines;
    }

    /// <summary>What a line may show of its characters, its width then, and how far in the dots begin if there are any.</summary>
    private (int End, float Width, float? Dots) Cut(in Span line, float size, float width, bool isLast)
    {
        if (Format.Overflow == TextOverflow.Overflow || (line.Width <= width + SLACK && !isLast))
            return (line.End, line.Width, null);
        var dots = Format.Font.GetAdvance(Format.Font.Find(ELLIPSIS), size, Format.IsBold);
        // Spaces before the dots are dropped.
        float pen = 0, inked = 0;
        var end = line.First;
        for (var i = line.First; i < line.End && pieces[i].Kind != PieceKind.NewLine; i++)
        {
            pen += pieces[i].GetAdvance(size);
            if (pen + dots > width + SLACK)
                break;
            if (!LineBreaking.IsBlank(pieces[i]))
                (end, inked) = (i + 1, pen);
        }
        return (end, inked + dots, inked);
    }

    private static float Share(HorizontalAlignment alignment) => alignment switch
    {
        HorizontalAlignment.Left => 0,
        HorizontalAlignment.Right => 1,
        _ => 0.5f,
    };
}
