namespace Lumo.Vanilla.HeldItems;

public static class VanillaHeldItemExt
{
    /// <summary>The entity that the held item would place.</summary>
    public static NamespaceID? GetSeedEntityID(this IHeldItemData data, LevelEngine level)
    {
        if (data.GetDefinition(level) is not { } definition)
            return null;
        if (data.Type == VanillaHeldTypes.blueprintPickup)
            return BlueprintPickup.GetSeedEntityID(data.GetHoldingEntity(level));
        var pack = definition.GetSeedPack(level, data);
        return pack?.Definition.GetSeedType() == SeedTypes.ENTITY ? pack.Definition.GetSeedEntityID() : null;
    }
}
