namespace Lumo.Platform.Graphics;

public static partial class SpriteDrawing
{
    // Sharp bends are cut off at twice the half width.
    private const float MostMiter = 2;
    private const int CapPieces = 4;

    /// <summary>Draws a line through points of the matrix's space. Tint colours the gradient.</summary>
    public static void DrawLine(this SpriteBatch batch, ReadOnlySpan<Vector2> points, in Matrix3x2 place, in LineStyle line, Color tint, SpriteStyle style)
    {
        if (points.Length < 2)
            return;
        var sprite = line.Sprite ?? batch.White;
        if (sprite.Texture is not { } texture)
            return;
        style.Page = sprite.Page;
        var length = 0f;
        for (var i = 1; i < points.Length; i++)
            length += Vector2.Distance(points[i - 1], points[i]);
        if (length == 0)
            return;

        var done = 0f;
        var last = Corner(points, 0, line.Closed) * (line.StartWidth / 2);
        Colour(ref style, line, tint, 0);
        var lastStyle = style;
        if (line.RoundEnds && !line.Closed)
            Cap(batch, texture, sprite, place, points[0], -1 * (points[1] - points[0]).Normalized * (line.StartWidth / 2), style);
        var pieces = line.Closed ? points.Length : points.Length - 1;
        if (line.Closed)
            length += Vector2.Distance(points[^1], points[0]);
        for (var i = 0; i < pieces; i++)
        {
            var (from, to) = (points[i], points[(i + 1) % points.Length]);
            var before = done / length;
            done += Vector2.Distance(from, to);
            var share = Math.Min(1, done / length);
            var next = Corner(points, (i + 1) % points.Length, line.Closed) * ((line.StartWidth + (line.EndWidth - line.StartWidth) * share) / 2);
            Colour(ref style, line, tint, share);
            var corners = batch.Add(texture, style);
            ushort u0 = Along(sprite.Left, sprite.Right, before), u1 = Along(sprite.Left, sprite.Right, share);
            Set(ref corners[0], place, from.X - last.X, from.Y - last.Y, u0, sprite.Bottom, lastStyle);
            Set(ref corners[1], place, to.X - next.X, to.Y - next.Y, u1, sprite.Bottom, style);
            Set(ref corners[2], place, to.X + next.X, to.Y + next.Y, u1, sprite.Top, style);
            Set(ref corners[3], place, from.X + last.X, from.Y + last.Y, u0, sprite.Top, lastStyle);
            (last, lastStyle) = (next, style);
        }
        if (line.RoundEnds && !line.Closed)
            Cap(batch, texture, sprite, place, points[^1], (points[^1] - points[^2]).Normalized * (line.EndWidth / 2), style);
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
        var across = new Vector2(-along.Y, along.X);
        var reference = into == Vector2.Zero ? outOf : into;
        var lean = reference.X * along.X + reference.Y * along.Y;
        return across * Math.Min(MostMiter, 1 / Math.Max(lean, 1e-3f));
    }

    private static void Colour(ref SpriteStyle style, in LineStyle line, Color tint, float share)
    {
        if (line.Gradient is { } gradient)
            style.Tint = gradient.Evaluate(share) * tint;
    }

    private static void Cap(SpriteBatch batch, Texture texture, Sprite sprite, in Matrix3x2 place, Vector2 centre, Vector2 outward, in SpriteStyle style)
    {
        ushort u = Along(sprite.Left, sprite.Right, 0.5f), v = Along(sprite.Bottom, sprite.Top, 0.5f);
        var from = new Vector2(outward.Y, -outward.X);
        for (var i = 1; i <= CapPieces; i++)
        {
            var (sin, cos) = MathF.SinCos(MathF.PI * i / CapPieces);
            var to = new Vector2(outward.Y * cos + outward.X * sin, -outward.X * cos + outward.Y * sin);
            var corners = batch.Add(texture, style);
            Set(ref corners[0], place, centre.X, centre.Y, u, v, style);
            Set(ref corners[1], place, centre.X + from.X, centre.Y + from.Y, u, v, style);
            Set(ref corners[2], place, centre.X + to.X, centre.Y + to.Y, u, v, style);
            corners[3] = corners[0];
            from = to;
        }
    }
}
