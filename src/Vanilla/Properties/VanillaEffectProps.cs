namespace Lumo.Vanilla.Properties;

/// <summary>What the base content knows of effects.</summary>
[PropertyRegistryRegion("entity")]
public static class VanillaEffectProps
{
    /// <summary>For the eye only.</summary>
    public static readonly PropertyMeta<bool> DECORATIVE = new("decorative");
}
