namespace Lumo.Engine.Armors;

/// <summary>What any content may ask of an armor.</summary>
public static class EngineArmorExt
{
    /// <summary>The material that takes the damage.</summary>
    public static ShellDefinition? GetShellDefinition(this Armor armor) =>
        armor.GetShellID() is { } id ? armor.Level.Content.GetShellDefinition(id) : null;

    /// <summary>The key of the armor's model below the model of its wearer.</summary>
    public static NamespaceID GetModelKeyOfArmorSlot(NamespaceID slot) => slot.ToModelID(EngineModelID.TYPE_ARMOR);
}
