namespace Lumo.Vanilla.GameContent.Stages;

// The gun, what it rides on, and what is left of it.
public partial class HeavyWeaponStageBehaviour
{
    private const int RAIL_LANE = 2;
    private const float FREE_COST = 25;
    private const float COST_PER_REDSTONE = 25;
    private const float EXPLOSION_RADIUS = 120;

    public static Entity? RespawnSnipenser(LevelEngine level)
    {
        if (SpawnOrFindRail(level) is not { } rail || SpawnOrFindMinecart(level, rail) is not { } cart
            || SpawnOrFindSnipenser(level, cart) is not { } snipenser)
            return null;
        snipenser.RideOn(cart);
        SetSnipenserReference(level, new EntityID(snipenser));
        snipenser.AddBuff<DreamButterflyShieldBuff>();
        return snipenser;
    }

    public static Entity? SpawnOrFindRail(LevelEngine level) =>
        FindAlive(level, VanillaEffectID.minecartRail)
        ?? level.Spawn(VanillaEffectID.minecartRail, new Vector3(level.GetEntityColumnX(0), 0, level.GetEntityLaneZ(RAIL_LANE)), null);

    public static Entity? SpawnOrFindMinecart(LevelEngine level, Entity rail)
    {
        var cart = FindAlive(level, VanillaEffectID.minecartRideable) ?? rail.Spawn(VanillaEffectID.minecartRideable, rail.Position);
        cart?.SetParent(rail);
        return cart;
    }

    public static Entity? SpawnOrFindSnipenser(LevelEngine level, Entity cart)
    {
        if (FindAlive(level, VanillaContraptionID.snipenser) is { } existing)
            return existing;
        // It stands on the cart, not in a cell.
        var param = new SpawnParams();
        param.SetProperty(LogicEntityProps.GRID_LAYERS, []);
        param.SetProperty(LogicEntityProps.HP_BAR_VISIBILITY, HPBarVisibility.FORCE);
        return cart.Spawn(VanillaContraptionID.snipenser, cart.Position, param);
    }

    private static Entity? FindAlive(LevelEngine level, NamespaceID id) =>
        level.FindFirstEntity(entity => entity.IsEntityOf(id) && entity.ExistsAndAlive());

    // Two stages have such a behaviour, and both are told of every death.
    private bool IsSnipenser(Entity entity) =>
        entity.Level.HasBehaviour(this) && GetSnipenserReference(entity.Level)?.IsEntity(entity) == true;

    private void PreSnipenserTakeDamage(Entity entity, CallbackResult result)
    {
        if (entity.Level.IsGodMode() && IsSnipenser(entity))
            result.SetFinalValue(false);
    }

    private void PostSnipenserDeath(Entity entity)
    {
        if (!IsSnipenser(entity))
            return;
        var refund = GetRefund(entity.Level, VanillaBlueprintID.heavyWeaponRapid) * Snipenser.GetRapidLevel(entity)
            + GetRefund(entity.Level, VanillaBlueprintID.heavyWeaponSpread) * Snipenser.GetSpreadLevel(entity);
        for (var i = 0; i < (int)MathF.Ceiling(refund); i++)
            entity.Produce(VanillaPickupID.redstone);
        Explosion.Spawn(entity, entity.GetCenter(), EXPLOSION_RADIUS);
        entity.PlaySound(VanillaSoundID.largeExplosion);
    }

    /// <summary>How much redstone one level of an upgrade is worth.</summary>
    private static float GetRefund(LevelEngine level, NamespaceID upgrade)
    {
        var cost = level.Content.GetSeedDefinition(upgrade)?.GetCost() ?? 0;
        return MathF.Max(cost - FREE_COST, 0) / COST_PER_REDSTONE;
    }
}
