namespace Lumo.Models.Components;

/// <summary>Shows how broken something is, from whole to almost gone.</summary>
public sealed class DamagePercentSpriteSetter : SpriteSetter
{
    public const string DAMAGE_PERCENT = "DamagePercent";

    protected override int GetIndex() => (int)MathF.Floor((Model?.GetProperty<float>(DAMAGE_PERCENT) ?? 0) * sprites.Length);
}
