namespace Lumo.Logic.Input;

/// <summary>Which pointer: a mouse button, a finger or a key.</summary>
public record struct PointerData(int button, int type)
{
    public readonly int GetPointerIndex() => InputHelper.GetPointerIdByButtonAndType(button, type);
    public override readonly string ToString() => $"button: {button}, type: {type}";
}
