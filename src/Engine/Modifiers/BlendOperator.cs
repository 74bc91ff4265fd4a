namespace Lumo.Engine.Modifiers;

/// <summary>The factor of a colour in a blend. The source is the modifier's colour, the destination what it is laid on.</summary>
public enum BlendOperator
{
    One,
    Zero,
    SrcAlpha,
    DstAlpha,
    OneMinusSrcAlpha,
    OneMinusDstAlpha,
    SrcColor,
    DstColor,
    OneMinusSrcColor,
    OneMinusDstColor,
}
