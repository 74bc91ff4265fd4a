using Rgb = System.Numerics.Vector4;

namespace Lumo.Platform.Graphics;

/// <summary>
/// The light over a part of the scene: one for all, another for the background, and that of the lamps. It is kept in a coarse
/// grid and looked up at the corners of what is drawn, so that night costs hardly more than day.
/// </summary>
public sealed class SceneLight
{
    /// <summary>Cells across the height of the view.</summary>
    private const int FINENESS = 36;

    /// <summary>Lit pictures larger than so many cells are cut up, so that their corners catch the lamps.</summary>
    private const float STEP = 4;

    private Rgb[] grid = [];
    private int width, height;
    private float left, low, perCell = 1;

    public Color Global { get; private set; } = Color.White;
    public Color Background { get; private set; } = Color.White;

    /// <summary>How bright a lamp can make a colour: 1 for as drawn, at most 2.</summary>
    public float Brightest { get; set; } = 1.25f;

    public bool HasLamps { get; private set; }
    public bool IsDay => Global == Color.White && Background == Color.White;

    /// <summary>Length in the scene up to which a lit picture is drawn in one piece.</summary>
    internal float PieceSize => HasLamps ? STEP / perCell : float.PositiveInfinity;

    /// <summary>Starts anew over a part of the scene, without lamps.</summary>
    public void Begin(Rect area, Color global, Color background)
    {
        (Global, Background, HasLamps) = (global, background, false);
        perCell = FINENESS / Math.Max(area.Height, 1e-3f);
        // A cell more on each side, since things reach over the edge.
        (left, low) = (area.X - 1 / perCell, area.Y - 1 / perCell);
        width = Math.Min(1024, (int)MathF.Ceiling(area.Width * perCell) + 3);
        height = FINENESS + 3;
    }

    /// <summary>
    /// Adds a lamp that lights the unit circle of the matrix: fully up to the core, then less and less.
    /// </summary>
    public void AddLamp(in Matrix3x2 circle, Color color, float core = 0.2f)
    {
        if (!Matrix3x2.Invert(circle, out var back))
            return;
        if (!HasLamps)
        {
            HasLamps = true;
            if (grid.Length < width * height)
                grid = new Rgb[width * height];
            Array.Clear(grid, 0, width * height);
        }
        var light = new Rgb(color.R, color.G, color.B, 0) * color.A;
        float reachX = new Vector2(circle.M11, circle.M21).Magnitude, reachY = new Vector2(circle.M12, circle.M22).Magnitude;
        int fromX = Cell(circle.M31 - reachX - left, width), toX = Cell(circle.M31 + reachX - left, width);
        int fromY = Cell(circle.M32 - reachY - low, height), toY = Cell(circle.M32 + reachY - low, height);
        for (var row = fromY; row <= toY; row++)
        {
            for (var column = fromX; column <= toX; column++)
            {
                float x = left + column / perCell, y = low + row / perCell;
                var away = new Vector2(x * back.M11 + y * back.M21 + back.M31, x * back.M12 + y * back.M22 + back.M32).Magnitude;
                if (away < 1)
                    grid[row * width + column] += light * Math.Min(1, (1 - away) / (1 - core));
            }
        }
    }

    /// <summary>Lights corners that are ready to be drawn, each by its mode and its place.</summary>
    internal void Apply(Span<SpriteVertex> corners)
    {
        if (IsDay && !HasLamps)
            return;
        // By mode: unlit ones keep their daylight.
        ReadOnlySpan<Rgb> ambient = [Rgb.One, Of(Global), Of(Background), Of(Background)];
        foreach (ref var corner in corners)
        {
            if (corner.Style.Light == LightMode.Unlit)
                continue;
            var light = ambient[(int)corner.Style.Light];
            if (HasLamps && corner.Style.Light != LightMode.Distant)
                light = Rgb.Min(light + Lamps(corner.X, corner.Y), new(Brightest));
            corner.Style.SetLight(light);
        }
    }

    private Rgb Lamps(float x, float y)
    {
        var column = Math.Clamp((x - left) * perCell, 0, width - 1.001f);
        var row = Math.Clamp((y - low) * perCell, 0, height - 1.001f);
        int i = (int)column, j = (int)row;
        float right = column - i, up = row - j;
        var cell = grid.AsSpan(j * width + i, width + 2);
        return Rgb.Lerp(Rgb.Lerp(cell[0], cell[1], right), Rgb.Lerp(cell[width], cell[width + 1], right), up);
    }

    private static Rgb Of(Color c) => new(c.R, c.G, c.B, 1);

    private int Cell(float offset, int count) => Math.Clamp((int)(offset * perCell), 0, count - 1);
}
