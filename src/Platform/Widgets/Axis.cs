namespace Lumo.Platform.Widgets;

/// <summary>Layout works alike on both axes: 0 is x, 1 is y.</summary>
internal static class Axis
{
    public static float At(this Vector2 vector, int axis) => axis == 0 ? vector.X : vector.Y;
    public static Vector2 With(this Vector2 vector, int axis, float value) => axis == 0 ? new(value, vector.Y) : new(vector.X, value);

    /// <summary>The side that a rectangle or margins begin with: left or bottom.</summary>
    public static float Low(this Vector4 sides, int axis) => axis == 0 ? sides.X : sides.Y;

    public static float High(this Vector4 sides, int axis) => axis == 0 ? sides.Z : sides.W;
}
