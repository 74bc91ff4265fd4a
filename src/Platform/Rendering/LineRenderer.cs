using Lumo.Platform.Graphics;

namespace Lumo.Platform.Rendering;

/// <summary>Draws a line through points, with a width and colours that change along it.</summary>
public sealed class LineRenderer : Renderer
{
    private Vector3[] points = [];
    private Vector2[] flat = [];

    /// <summary>How many points there are; new ones start at zero.</summary>
    public int PositionCount
    {
        get => points.Length;
        set
        {
            Array.Resize(ref points, Math.Max(0, value));
            Array.Resize(ref flat, points.Length);
        }
    }

    /// <summary>Whether the points are places in the scene rather than round the object.</summary>
    public bool UseWorldSpace { get; set; }

    public float StartWidth { get; set; } = 0.1f;
    public float EndWidth { get; set; } = 0.1f;
    public float WidthMultiplier { get; set; } = 1;
    public Gradient? Gradient { get; set; }
    public Sprite? Sprite { get; set; }
    public bool RoundEnds { get; set; }
    public bool Loop { get; set; }

    public Vector3 GetPosition(int index) => points[index];

    public void SetPosition(int index, Vector3 position)
    {
        points[index] = position;
        flat[index] = position.XY;
    }

    /// <summary>Sets the first points, as many as there are on both sides.</summary>
    public void SetPositions(ReadOnlySpan<Vector3> positions)
    {
        for (var i = 0; i < Math.Min(positions.Length, points.Length); i++)
            SetPosition(i, positions[i]);
    }

    public override bool IsVisible(in Rect view)
    {
        var place = UseWorldSpace ? Matrix3x2.Identity : Object.WorldMatrix;
        var reach = Math.Max(StartWidth, EndWidth) * WidthMultiplier * (Math.Abs(place.M11) + Math.Abs(place.M12) + Math.Abs(place.M21) + Math.Abs(place.M22));
        float left = float.MaxValue, low = float.MaxValue, right = float.MinValue, high = float.MinValue;
        foreach (var p in flat)
        {
            float x = p.X * place.M11 + p.Y * place.M21 + place.M31, y = p.X * place.M12 + p.Y * place.M22 + place.M32;
            (left, right, low, high) = (Math.Min(left, x), Math.Max(right, x), Math.Min(low, y), Math.Max(high, y));
        }
        return flat.Length > 1 && right + reach > view.X && left - reach < view.XMax && high + reach > view.Y && low - reach < view.YMax;
    }

    public override void Draw(RenderContext context)
    {
        var line = new LineStyle
        {
            StartWidth = StartWidth * WidthMultiplier, EndWidth = EndWidth * WidthMultiplier,
            Gradient = Gradient, Sprite = Sprite, RoundEnds = RoundEnds, Closed = Loop,
        };
        context.Batch.DrawLine(flat, UseWorldSpace ? Matrix3x2.Identity : Object.WorldMatrix, line, Tint, Style);
    }
}
