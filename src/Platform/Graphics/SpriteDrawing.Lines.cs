namespace Lumo.Platform.Graphics;

public static partial class SpriteDrawing
{
    // Sharp bends are cut off at twice the half width.
    private const float MOST_MITER = 2;
    private const int CAP_PIECES = 6;

    /// <summary>Draws a line through points of the matrix's space. Tint colours the gradient.</summary>
    public static void DrawLine(this SpriteBatch batch, ReadOnlySpan<Vector2> points, in Matrix3x2 place, in LineStyle line, Color tint, SpriteStyle style)
    {
        var sprite = line.Sprite ?? batch.White;
        var length = Length(points, line.Closed);
        if (points.Length < 2 || length == 0 || sprite.Texture is null)
            return;
        style.Page = sprite.Page;
        // Plain lines fade out over the last pixel; pictures bring their own edges.
        var scale = new Vector2(place.M11, place.M12).Magnitude;
        var pen = new Pen(batch, sprite, place, line.Sprite is null && scale > 0 ? batch.PixelSize / scale : 0);

        var done = 0f;
        var last = new Cut(points[0], Corner(points, 0, line.Closed), line.StartWidth / 2, 0, Coloured(style, line, tint, 0));
        if (line.RoundEnds && !line.Closed)
            pen.Cap(last, -1 * (points[1] - points[0]).Normalized);
        var pieces = line.Closed ? points.Length : points.Length - 1;
        for (var i = 1; i <= pieces; i++)
        {
            var end = i % points.Length;
            done += Vector2.Distance(points[i - 1], points[end]);
            var share = Math.Min(1, done / length);
            var width = line.StartWidth + (line.EndWidth - line.StartWidth) * share;
            var next = new Cut(points[end], Corner(points, end, line.Closed), width / 2, share, Coloured(style, line, tint, share));
            pen.Piece(last, next);
            last = next;
        }
        if (line.RoundEnds && !line.Closed)
            pen.Cap(last, (points[^1] - points[^2]).Normalized);
    }

    private static float Length(ReadOnlySpan<Vector2> points, bool closed)
    {
        var length = closed && points.Length > 0 ? Vector2.Distance(points[^1], points[0]) : 0;
        for (var i = 1; i < points.Length; i++)
            length += Vector2.Distance(points[i - 1], points[i]);
        return length;
    }

    /// <summary>Across the line at a point, stretched so that the edges of both pieces meet.</summary>
    private static Vector2 Corner(ReadOnlySpan<Vector2> points, int i, bool closed)
    {
        var count = points.Length;
        var into = i > 0 || closed ? (points[i] - points[(i + count - 1) % count]).Normalized : Vector2.Zero;
        var outOf = i < count - 1 || closed ? (points[(i + 1) % count] - points[i]).Normalized : Vector2.Zero;
        var along = (into + outOf).Normalized;
        if (along == Vector2.Zero)
            along = into == Vector2.Zero ? outOf : into;
        var reference = into == Vector2.Zero ? outOf : into;
        var lean = Vector2.Dot(reference, along);
        return new Vector2(-along.Y, along.X) * Math.Min(MOST_MITER, 1 / Math.Max(lean, 1e-3f));
    }

    private static SpriteStyle Coloured(SpriteStyle style, in LineStyle line, Color tint, float share)
    {
        if (line.Gradient is { } gradient)
            style.Tint = gradient.Evaluate(share) * tint;
        return style;
    }

    /// <summary>The line at one of its points: the direction across it, half its width, how far along it lies.</summary>
    private readonly record struct Cut(Vector2 At, Vector2 Across, float Half, float Share, SpriteStyle Style);

    private readonly ref struct Pen(SpriteBatch batch, Sprite sprite, Matrix3x2 place, float soft)
    {
        public void Piece(in Cut from, in Cut to)
        {
            Strip(from, to, -1, 1, false);
            if (soft == 0)
                return;
            Strip(from, to, 1, 1, true);
            Strip(from, to, -1, -1, true);
        }

        /// <summary>A half circle beyond an end of the line.</summary>
        public void Cap(in Cut end, Vector2 outward)
        {
            var centre = end with { Half = 0, Across = Vector2.Zero };
            var last = end with { Across = new(outward.Y, -outward.X) };
            for (var i = 1; i <= CAP_PIECES; i++)
            {
                var (sin, cos) = MathF.SinCos(MathF.PI * i / CAP_PIECES);
                var next = end with { Across = new(outward.Y * cos + outward.X * sin, -outward.X * cos + outward.Y * sin) };
                var corners = Room(end);
                Put(ref corners[0], centre, 0, false);
                Put(ref corners[1], last, 1, false);
                Put(ref corners[2], next, 1, false);
                corners[3] = corners[0];
                if (soft > 0)
                    Strip(last, next, 1, 1, true);
                last = next;
            }
        }

        private void Strip(in Cut from, in Cut to, float side, float otherSide, bool fade)
        {
            var corners = Room(from);
            Put(ref corners[0], from, side, false);
            Put(ref corners[1], to, side, false);
            Put(ref corners[2], to, otherSide, fade);
            Put(ref corners[3], from, otherSide, fade);
        }

        private Span<SpriteVertex> Room(in Cut cut) => batch.Add(sprite.Texture!, cut.Style);

        private void Put(ref SpriteVertex vertex, in Cut cut, float side, bool faded)
        {
            var reach = Math.Max(0, cut.Half - soft / 2) + (faded ? soft : 0);
            var at = cut.At + cut.Across * (reach * side);
            var style = cut.Style;
            if (faded)
                style.Tint = Color.Clear;
            Set(ref vertex, place, at.X, at.Y, Along(sprite.Left, sprite.Right, cut.Share),
                Along(sprite.Bottom, sprite.Top, (side + 1) / 2), style);
        }
    }
}
