using Lumo.Platform.Graphics;
using Lumo.Platform.Scenes;

namespace Lumo.Platform.Rendering;

/// <summary>A component that draws something at its object's place.</summary>
public abstract class Renderer : Component
{
    private ShaderValues? values;
    private Color color = Color.White;
    private LightMode light = LightMode.Lit;
    private bool isAdditive;
    private float grey;
    private SpriteStyle style = SpriteStyle.Plain with { Light = LightMode.Lit };

    public int SortingLayerID { get; set; } = SortingLayer.Default;
    public int SortingOrder { get; set; }
    public MaskInteraction MaskInteraction { get; set; }

    public string SortingLayerName
    {
        get => SortingLayer.GetName(SortingLayerID);
        set => SortingLayerID = SortingLayer.GetID(value);
    }

    public Color Color
    {
        get => color;
        set
        {
            color = value;
            UpdateStyle();
        }
    }

    public LightMode Light
    {
        get => light;
        set
        {
            light = value;
            UpdateStyle();
        }
    }

    /// <summary>Adds its colours to what is below, as sparks and rays do.</summary>
    public bool IsAdditive
    {
        get => isAdditive;
        set
        {
            isAdditive = value;
            UpdateStyle();
        }
    }

    /// <summary>How much of its colours is lost, 0 to 1.</summary>
    public float Grey
    {
        get => grey;
        set
        {
            grey = value;
            UpdateStyle();
        }
    }

    /// <summary>Reads the shader values set on this renderer alone.</summary>
    public void GetPropertyBlock(ShaderValues into)
    {
        if (values is null)
            into.Clear();
        else
            into.CopyFrom(values);
    }

    /// <summary>Sets shader values for this renderer alone, in place of those set before.</summary>
    public void SetPropertyBlock(ShaderValues from)
    {
        (values ??= new()).CopyFrom(from);
        UpdateStyle();
    }

    /// <summary>The colours of the renderer and its shader values together.</summary>
    protected ref readonly SpriteStyle Style => ref style;

    /// <summary>The colour of the renderer times that of its shader values.</summary>
    protected Color Tint { get; private set; } = Color.White;

    /// <summary>Shader values that need a shader of their own; null where the common one will do.</summary>
    protected ShaderValues? Special { get; private set; }

    /// <summary>The upright part of the scene that it is kept to; null for all of it.</summary>
    public virtual Rect? Clip => null;

    /// <summary>Whether anything of it may be seen in a part of the scene.</summary>
    public abstract bool IsVisible(in Rect view);

    public abstract void Draw(RenderContext context);

    private void UpdateStyle()
    {
        var tint = color;
        var mode = light;
        style = new() { Cover = isAdditive ? 0 : 1, Grey = grey };
        if (values is not null)
        {
            if (values.TryGet(ShaderName.Color, out var v))
            {
                tint *= new Color(v.X, v.Y, v.Z, v.W);
                style.KeepsInk = v.X < 1 || v.Y < 1 || v.Z < 1;
            }
            if (values.TryGet(ShaderName.ColorOffset, out v))
                style.Offset = new(v.X, v.Y, v.Z);
            if (values.TryGet(ShaderName.HsvOffset, out v))
                style.HsvOffset = new(v.X, v.Y, v.Z);
            if (values.TryGet(ShaderName.Grayscale, out v))
                style.Grey = MathF.Max(grey, v.X);
            if (values.TryGet(ShaderName.LightDisabled, out v) && v.X != 0)
                mode = LightMode.Unlit;
        }
        style.Tint = Tint = tint;
        style.Light = mode;
        Special = values is not null && Graphics.Special.Features(values) != 0 ? values : null;
    }
}
