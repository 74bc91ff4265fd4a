/*
 * Decides whether a seed pack can be picked and whether its blueprint takes effect at once when
 * placed. Both CanPick forms rest on GetPickError, so test and message agree.
 */
namespace Lumo.Logic.Blueprints;

public static class LogicSeedExt
{
    /// <summary>Why the pack cannot be picked, or null.</summary>
    public static NamespaceID? GetPickError(this SeedPack? seed)
    {
        if (seed is null)
            return LogicBlueprintErrors.invalid;
        // Only classic packs are held back by recharge and cost. Recharge is tested first, so a
        // pack that fails both reports recharging; energy equal to the cost is enough.
        if (seed is ClassicSeedPack)
        {
            if (!seed.IsCharged())
                return LogicBlueprintErrors.recharging;
            if (seed.Level.Energy < seed.GetCost())
                return LogicBlueprintErrors.notEnoughEnergy;
        }

        return seed.IsDisabled() ? seed.GetDisableID() : null;
    }

    public static bool CanPick(this SeedPack? seed) => seed.CanPick(out _);

    public static bool CanPick(this SeedPack? seed, out string? errorMessage)
    {
        var error = seed.GetPickError();
        errorMessage = NamespaceID.IsValid(error) ? Global.Game.GetBlueprintErrorMessage(error) : null;
        return !NamespaceID.IsValid(error);
    }

    public static bool CanInstantTrigger(this SeedPack seedPack) => seedPack.Definition.IsTriggerActive() && seedPack.Definition.CanInstantTrigger();

    public static bool WillInstantEvoke(this SeedPack seedPack) => seedPack.Definition.WillInstantEvoke(seedPack.Level);

    public static bool WillInstantEvoke(this SeedDefinition? definition, LevelEngine level)
    {
        if (definition is null || !definition.CanInstantEvoke())
            return false;
        // Outside the day, being able to evoke is enough. By day the blueprint must also place a
        // known entity that is not nocturnal.
        if (!level.IsDay())
            return true;
        return definition.GetSeedEntityID() is { } id && level.Content.GetEntityDefinition(id) is { } entity && !entity.IsNocturnal();
    }
}
