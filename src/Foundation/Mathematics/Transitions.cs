/*
 * Eases by squares, with inputs outside 0 to 1 held at the ends.
 */
namespace Lumo.Foundation.Mathematics;

/// <summary>Quadratic easing from 0 to 1.</summary>
public static class Transitions
{
    public static float EaseIn(float x)
    {
        x = Math.Clamp(x, 0, 1);
        return x * x;
    }

    public static float EaseOut(float x)
    {
        x = Math.Clamp(x, 0, 1) - 1;
        return 1 - x * x;
    }

    /// <summary>
    /// Two half-size curves that meet at 0.5: 0.25 gives 0.125 and 0.75 gives 0.875.
    /// </summary>
    public static float EaseInAndOut(float x) => x switch
    {
        < 0 => 0,
        > 1 => 1,
        < 0.5f => 0.5f * EaseIn(2 * x),
        _ => 0.5f * EaseOut(2 * x - 1) + 0.5f,
    };
}
