using Lumo.Platform.Graphics;
using Lumo.Platform.Scenes;

namespace Lumo.Platform.Rendering;

/// <summary>Shows the scene round its object, without perspective. Cameras draw one after the other, the lowest depth first.</summary>
public sealed class Camera : Component
{
    /// <summary>Width and height of the window in pixels.</summary>
    public static Vector2Int ScreenSize { get; set; } = new(1280, 720);

    /// <summary>Half of the height that is seen, in scene units.</summary>
    public float OrthographicSize { get; set; } = 3;

    /// <summary>The part of the surface it draws on, in shares from the lower left.</summary>
    public Rect Viewport { get; set; } = new(0, 0, 1, 1);

    public float Depth { get; set; }

    /// <summary>Whether it sees things that belong to no camera; the interface's own camera does not.</summary>
    public bool DrawsScene { get; set; } = true;

    /// <summary>What it starts with; null leaves what earlier cameras drew.</summary>
    public Color? Background { get; set; }

    /// <summary>Draws here instead of on the window.</summary>
    public RenderTarget? Target { get; set; }

    /// <summary>Height in pixels of the coarse picture that it first draws, and then shows enlarged; 0 for the full sharpness.</summary>
    public int CoarseHeight { get; set; }

    public float Aspect => View.Aspect;

    /// <summary>What it sees now, and where on the surface.</summary>
    public CameraView View
    {
        get
        {
            var size = Target is null ? ScreenSize : new(Target.Width, Target.Height);
            var place = Object.WorldMatrix;
            return new(new(place.M31, place.M32), MathF.Atan2(place.M12, place.M11) * 180 / MathF.PI, OrthographicSize,
                new(Viewport.X * size.X, Viewport.Y * size.Y, Viewport.Width * size.X, Viewport.Height * size.Y));
        }
    }

    public Vector3 ScreenToWorldPoint(Vector2 pixel) => new(View.ScreenToWorld(pixel), Object.Depth);
    public Vector2 WorldToScreenPoint(Vector3 point) => View.WorldToScreen(point.XY);
    public Vector3 ViewportToWorldPoint(Vector2 share) => new(View.ViewportToWorld(share), Object.Depth);
}
