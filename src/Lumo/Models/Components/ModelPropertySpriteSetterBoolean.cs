namespace Lumo.Models.Components;

/// <summary>Shows the first picture while a property is false, and the second while it is true.</summary>
public sealed class ModelPropertySpriteSetterBoolean : SpriteSetter
{
    public string propertyName = string.Empty;

    protected override int GetIndex() => Model?.GetProperty<bool>(propertyName) == true ? 1 : 0;
}
