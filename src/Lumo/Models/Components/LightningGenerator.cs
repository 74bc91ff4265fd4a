/*
 * Builds a random jagged path between two points and, through the instance method, also puts it on
 * a line renderer. The static method only calculates, so callers can keep the points and change
 * them later.
 */
using Lumo.Platform.Rendering;
using Lumo.Platform.Scenes;

namespace Lumo.Models.Components;

/// <summary>A jagged line between two points.</summary>
public sealed class LightningGenerator : Component
{
    private const int PULL = 8;

    public LineRenderer? lineRenderer;
    public float amplitude = 0.2f;

    /// <summary>
    /// Keeps the renderer it finds, and looks beside the component again once that one no longer
    /// exists.
    /// </summary>
    public LineRenderer? Line => lineRenderer.Exists() ? lineRenderer : lineRenderer = Object.Get<LineRenderer>();

    /// <summary>Wanders off the straight line, and is pulled back to its end.</summary>
    public static Vector3[]? GenerateLightning(int positionCount, Vector3 source, Vector3 target, float amplitude, RandomGenerator rng)
    {
        if (positionCount < 2)
        {
            Log.LogError("The position count of line renderer is less than 2.");
            return null;
        }
        var way = target - source;
        var along = way.Normalized;
        var across = new Vector3(-along.Y, along.X, 0);
        var points = new Vector3[positionCount];
        var offset = Vector2.Zero;
        for (var i = 1; i < positionCount - 1; i++)
        {
            var t = i / (positionCount - 1f);
            // Each part of the step lies within half the amplitude either way, so the path has no
            // favoured side.
            var step = new Vector2(rng.Next(0, amplitude) - amplitude / 2, rng.Next(0, amplitude) - amplitude / 2);
            // Only the second half is pulled back, and more strongly near the end. With 10 points,
            // i = 6 takes off about 0.0002 of the offset and i = 8 about 0.13.
            if (i > positionCount / 2)
                step -= offset * MathF.Pow(2 * t - 1, PULL);
            offset += step;
            points[i] = source + way * t + across * offset.X + Vector3.Forward * offset.Y;
        }
        points[0] = source;
        points[^1] = target;
        return points;
    }

    public Vector3[]? GenerateLightning(int positionCount, Vector3 source, Vector3 target, RandomGenerator rng)
    {
        var points = GenerateLightning(positionCount, source, target, amplitude, rng);
        if (Line is not { } line)
            return points;
        line.PositionCount = positionCount;
        line.SetPositions(points);
        return points;
    }
}
