namespace Lumo.Platform.Text;

public sealed partial class MeasuredText
{
    /// <summary>A line before it has its place. Width leaves out the spaces at its end.</summary>
    private readonly record struct Span(int First, int End, float Width);

    /// <summary>Sets it into a box, whose space its characters' boxes then share: x to the right, y up.</summary>
    public TextLayout Arrange(Rect box)
    {
        var size = Fit(box);
        return Place(Break(size, box.Width, out _), size, box);
    }

    /// <summary>The largest size, in half units, at which the box holds everything and no word is torn.</summary>
    private float Fit(in Rect box)
    {
        const float STEP = 0.5f;
        if (Format.MinSize <= 0 || Format.MinSize >= Format.Size || Fits(Format.Size, box))
            return Format.Size;
        int least = 0, most = (int)((Format.Size - Format.MinSize) / STEP);
        while (least < most)
        {
            var middle = (least + most + 1) / 2;
            if (Fits(Format.MinSize + middle * STEP, box))
                least = middle;
            else
                most = middle - 1;
        }
        return Format.MinSize + least * STEP;
    }

    private bool Fits(float size, in Rect box)
    {
        var lines = Break(size, box.Width, out var isTorn);
        return !isTorn && GetHeight(lines.Count, size) <= box.Height + SLACK && lines.Max(static l => l.Width) <= box.Width + SLACK;
    }

    private List<Span> Break(float size, float width, out bool isTorn)
    {
        isTorn = false;
        if (!Format.IsWrapped)
            width = float.PositiveInfinity;
        var lines = new List<Span>();
        // Up to the last place where the line may end, and up to the pen.
        int first = 0, end = 0;
        float endWidth = 0, pen = 0, inked = 0;
        for (var i = 0; i < pieces.Length; i++)
        {
            ref readonly var piece = ref pieces[i];
            if (piece.Kind == PieceKind.NewLine)
            {
                lines.Add(new(first, i + 1, inked));
                (first, end, pen, inked, endWidth) = (i + 1, i + 1, 0, 0, 0);
                continue;
            }
            if (i > first && LineBreaking.IsAllowed(pieces[i - 1], piece))
                (end, endWidth) = (i, inked);
            var advance = piece.GetAdvance(size);
            if (!LineBreaking.IsBlank(piece))
            {
                if (pen + advance - Format.LetterSpacing > width + SLACK && i > first)
                {
                    // A word that no line can hold is torn where it meets the edge.
                    if (end == first)
                        (end, endWidth, isTorn) = (i, inked, true);
                    lines.Add(new(first, end, endWidth));
                    (first, i) = (end, end - 1);
                    (pen, inked, endWidth) = (0, 0, 0);
                    continue;
                }
                inked = pen + advance - Format.LetterSpacing;
            }
            pen += advance;
        }
        lines.Add(new(first, pieces.Length, inked));
        return lines;
    }
}
