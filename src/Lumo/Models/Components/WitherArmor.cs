namespace Lumo.Models.Components;

/// <summary>Lets the pattern of a shield drift over it.</summary>
public sealed class WitherArmor : ShaderVector4Setter
{
    public const string OFFSET = "Offset";

    protected override string Name => ShaderProperties.MAIN_TEX_ST;
    protected override Vector4 GetDefaultValue() => new(1, 1, 0, 0);

    protected override Vector4 GetCurrentValue()
    {
        var offset = Model?.GetProperty<Vector2>(OFFSET) ?? Vector2.Zero;
        return new Vector4(1, 1, offset.X, offset.Y);
    }
}
