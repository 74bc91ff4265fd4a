namespace Lumo.Models.Components;

/// <summary>Shows the picture whose number a property has.</summary>
public sealed class ModelPropertySpriteSetterInt : SpriteSetter
{
    public string propertyName = string.Empty;

    protected override int GetIndex() => Model?.GetProperty<int>(propertyName) ?? 0;
}
