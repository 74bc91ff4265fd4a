using Lumo.Platform.Graphics;

namespace Lumo.View.Blueprints;

/// <summary>What a blueprint's card shows.</summary>
/// <param name="iconGrayscale">Shows the icon as that of a command block.</param>
public readonly record struct BlueprintViewData(
    bool empty, string? cost, Sprite? icon, bool triggerActive, bool iconGrayscale,
    Sprite? standaloneBackground, Sprite? mobileBackground, Sprite? mobileFrameTop, Sprite? mobileFrameBottom)
{
    public static readonly BlueprintViewData Empty = new() { empty = true };
}
