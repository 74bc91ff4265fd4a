using System.Runtime.Intrinsics;

namespace Lumo.Engine.Collisions;

/// <summary>A rectangle on the ground, laid out so that one comparison of four numbers tells whether two of them meet.</summary>
internal readonly struct GroundBox
{
    // The minimum corner, then the maximum corner negated.
    private readonly Vector128<float> sides;

    public GroundBox(in Rect rect) => sides = Vector128.Create(rect.X, rect.Y, -(rect.X + rect.Width), -(rect.Y + rect.Height));

    private GroundBox(Vector128<float> sides) => this.sides = sides;

    /// <summary>What a search for everything that meets the rectangle compares with. Touching is meeting.</summary>
    public static GroundBox Search(in Rect rect) => new(Vector128.Create(rect.X + rect.Width, rect.Y + rect.Height, -rect.X, -rect.Y));

    /// <summary>Meets nothing.</summary>
    public static GroundBox Nowhere => new(Vector128.Create(float.PositiveInfinity));

    public float CenterX => (sides[0] - sides[2]) * 0.5f;
    public float CenterY => (sides[1] - sides[3]) * 0.5f;

    public bool Meets(GroundBox search) => Vector128.LessThanOrEqualAll(sides, search.sides);
    public bool Contains(GroundBox inner) => Vector128.LessThanOrEqualAll(sides, inner.sides);

    /// <summary>Grows to hold the other one too, unless that is no place at all (not a number).</summary>
    public GroundBox Include(GroundBox other) => new(Vector128.ConditionalSelect(Vector128.LessThan(other.sides, sides), other.sides, sides));
}
