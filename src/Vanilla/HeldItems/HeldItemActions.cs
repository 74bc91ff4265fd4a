namespace Lumo.Vanilla.HeldItems;

// What several held items do alike.
internal static class HeldItemActions
{
    private const int ADVICE_TIME = 150;

    /// <summary>Puts away what the player holds, with a tap if that worked.</summary>
    public static void CancelWithSound(LevelEngine level)
    {
        if (level.CancelHeldItem())
            level.PlaySound(VanillaSoundID.tap);
    }

    /// <summary>Tells the player why a cell refuses what he holds.</summary>
    public static void ShowPlaceError(LevelEngine level, NamespaceID? error)
    {
        var message = error is null ? null : Global.Game.GetGridErrorMessage(error);
        if (!string.IsNullOrEmpty(message))
            level.ShowAdvice(LogicStrings.CONTEXT_ADVICE, message, 0, ADVICE_TIME);
    }

    /// <summary>Whether the entity would take part in the placement of this seed.</summary>
    public static bool ShouldMakeEntityTwinkle(Entity entity, SeedDefinition? seed)
    {
        if (seed?.GetSeedType() != SeedTypes.ENTITY)
            return false;
        var content = entity.Level.Content;
        return content.GetEntityDefinition(seed.GetSeedEntityID()) is { } toPlace
            && content.GetPlacementDefinition(toPlace.GetPlacementID()) is { } placement
            && placement.GetMethod<IEntityTwinklePlaceMethod>()?.ShouldMakeEntityTwinkle(placement, entity, toPlace) == true;
    }

    public static void ShowAsCommandBlock(IModelInterface model)
    {
        model.SetShaderInt(ShaderProperties.GRAYSCALE, 1);
        model.ApplyShaderProperties();
    }
}
