using Lumo.Platform.Graphics;
using Lumo.Platform.Templates;

namespace Lumo.Platform.Rendering;

/// <summary>Draws a picture with its joint on the object.</summary>
public sealed class SpriteRenderer : Renderer
{
    private const float FAR = 1000;

    private Sprite? sprite;
    private Vector2? size;
    private Rect area;

    /// <summary>The picture that is shown; one that is set takes the place of a sheet.</summary>
    public Sprite? Sprite
    {
        get => sprite;
        set
        {
            Sheet = [];
            Show(value);
        }
    }

    /// <summary>Pictures to choose from by <see cref="Frame"/>, such as moods or the steps of a flame.</summary>
    public Sprite[] Sheet
    {
        get;
        set
        {
            field = value;
            ShowFrame();
        }
    } = [];

    public int Frame
    {
        get;
        set
        {
            field = value;
            ShowFrame();
        }
    }

    /// <summary>Width and height in scene units in place of the picture's own; its margins then keep their size.</summary>
    public Vector2? Size
    {
        get => size;
        set
        {
            size = value;
            UpdateArea();
        }
    }

    public bool FlipX { get; set; }
    public bool FlipY { get; set; }

    /// <summary>Not drawn itself, but lights the scene round it at night: the ellipse that its picture fills, in its colour.</summary>
    public bool IsLamp { get; set; }

    /// <summary>Height in the scene below which it is not seen, while it comes out of the ground.</summary>
    [NotAuthored]
    public float? Floor { get; set; }

    public override Rect? Clip => Floor is { } floor ? new Rect(-FAR, floor, 2 * FAR, FAR) : null;

    /// <summary>Adds its light, if it is a lamp.</summary>
    internal void Shine(SceneLight light)
    {
        var place = Matrix3x2.CreateScale(area.Width / 2, area.Height / 2) * Matrix3x2.CreateTranslation(area.Center.X, area.Center.Y);
        light.AddLamp(place * Object.WorldMatrix, Tint);
    }

    public override bool IsVisible(in Rect view)
    {
        if (sprite is null || Tint.A <= 0)
            return false;
        var m = Object.WorldMatrix;
        float halfWidth = area.Width / 2, halfHeight = area.Height / 2;
        float x = FlipX ? -area.X - halfWidth : area.X + halfWidth, y = FlipY ? -area.Y - halfHeight : area.Y + halfHeight;
        float centreX = x * m.M11 + y * m.M21 + m.M31, centreY = x * m.M12 + y * m.M22 + m.M32;
        float reachX = Math.Abs(halfWidth * m.M11) + Math.Abs(halfHeight * m.M21), reachY = Math.Abs(halfWidth * m.M12) + Math.Abs(halfHeight * m.M22);
        // Animations hide things by their scale too.
        return reachX > 0 && reachY > 0 && centreX + reachX > view.X && centreX - reachX < view.XMax && centreY + reachY > view.Y && centreY - reachY < view.YMax;
    }

    public override void Draw(RenderContext context)
    {
        var place = Object.WorldMatrix;
        if (FlipX)
            (place.M11, place.M12) = (-place.M11, -place.M12);
        if (FlipY)
            (place.M21, place.M22) = (-place.M21, -place.M22);
        if (Special is { } special)
            context.Batch.DrawSpecial(sprite!, place, Style, area, special);
        else if (size is not null && sprite!.Border != Vector4.Zero)
            context.Batch.DrawSliced(sprite, place, Style, area, 1 / Sprite.PIXELS_PER_UNIT);
        else
            context.Batch.Draw(sprite!, place, Style, area);
    }

    private void ShowFrame()
    {
        if (Sheet.Length > 0)
            Show(Sheet[Math.Clamp(Frame, 0, Sheet.Length - 1)]);
    }

    private void Show(Sprite? shown)
    {
        sprite = shown;
        UpdateArea();
    }

    private void UpdateArea()
    {
        if (sprite is null)
            return;
        area = sprite.Bounds;
        if (size is { } own)
            area = new(Vector2.Scale(area.Position, new(own.X / area.Width, own.Y / area.Height)), own);
    }
}
