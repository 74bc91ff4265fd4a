namespace Lumo.View.Blueprints;

/// <summary>A card that can be chosen for a level.</summary>
public readonly record struct ChoosingBlueprintViewData(BlueprintViewData blueprint, bool disabled, bool selected, float recharge)
{
    public static readonly ChoosingBlueprintViewData Empty = new() { blueprint = BlueprintViewData.Empty };
}
