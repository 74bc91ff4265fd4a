namespace Lumo.View.Levels;

/// <summary>How often the pickaxe can still be used.</summary>
/// <param name="show">False where it can be used as often as one likes.</param>
public readonly record struct PickaxeNumberText(bool show, string? text, Color color);
