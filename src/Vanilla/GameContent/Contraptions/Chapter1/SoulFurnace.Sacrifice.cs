/*
 * Turns a contraption in the next cell into fuel for the furnace. UpdateSacrifice finds a
 * candidate, CanSacrifice decides, GetSacrificeFuel sets the price and Sacrifice carries it out.
 * Level or game callbacks can step in at each of the last three.
 */
namespace Lumo.Vanilla.GameContent.Contraptions.Chapter1;

// What stands in front of it becomes fuel. Others can allow, forbid and price it.
public partial class SoulFurnace
{
    private static readonly DamageEffectList sacrificeEffects = new(VanillaDamageEffects.SACRIFICE);

    public static void UpdateSacrifice(Entity furnace)
    {
        // Looks one column ahead in the same lane. At the edge of the lawn there may be no cell,
        // and then nothing happens.
        if (furnace.IsDead || furnace.Level.GetGrid(furnace.GetColumn() + (int)furnace.GetFacingX(), furnace.GetLane()) is not { } grid)
            return;
        foreach (var layer in VanillaGridLayers.sacrificeLayers)
        {
            if (grid.GetLayerEntity(layer) is not { } entity || !entity.Exists() || !CanSacrifice(entity, furnace))
                continue;
            Sacrifice(entity, furnace, GetSacrificeFuel(entity, furnace));
            // At most one candidate per call, in the order of the layers, even if a callback then
            // refuses it.
            return;
        }
    }

    public static bool CanSacrifice(Entity entity, Entity soulFurnace)
    {
        // The default answer needs fuel of 20 or less. Callbacks can overrule it, so the answer is
        // read after they ran and before the result goes back to the pool.
        var result = CallbackResult.Rent(entity.Type == EntityTypes.PLANT && !entity.IsDead && GetFuel(soulFurnace) <= REFUEL_THRESOLD);
        entity.Level.Triggers.RunCallbackWithResultFiltered(
            VanillaLevelCallbacks.CAN_CONTRAPTION_SACRIFICE, new(entity, soulFurnace), result, entity.GetDefinitionID());
        var answer = result.GetValue<bool>();
        result.GiveBack();
        return answer;
    }

    public static int GetSacrificeFuel(Entity entity, Entity soulFurnace)
    {
        var quality = Global.Game.GetRechargeDefinition(entity.GetRechargeID())?.GetQuality() ?? 1;
        // A contraption that costs 100 with quality 1 gives 100 / 3 + 10 = 43.3, rounded up to 44.
        // Quality is 1 if there is no recharge definition.
        var result = new CallbackResult((int)MathF.Ceiling((entity.GetCost() / 3f + 10) * quality));
        entity.Level.Triggers.RunCallbackWithResult(VanillaLevelCallbacks.GET_CONTRAPTION_SACRIFICE_FUEL, new(entity, soulFurnace), result);
        return result.GetValue<int>();
    }

    public static void Sacrifice(Entity entity, Entity soulFurnace, int fuel)
    {
        VanillaLevelCallbacks.ContraptionSacrificeParams param = new(entity, soulFurnace, fuel);
        var result = new CallbackResult(true);
        Global.Game.RunCallbackWithResultFiltered(VanillaLevelCallbacks.PRE_CONTRAPTION_SACRIFICE, param, result, entity.GetDefinitionID());
        // A refusal comes before any change, so the contraption lives and no fuel is added.
        if (!result.GetValue<bool>())
            return;
        entity.Die(sacrificeEffects, soulFurnace);
        AddFuel(soulFurnace, fuel);
        soulFurnace.Spawn(VanillaEffectID.soulfireBurn, entity.GetCenter());
        entity.PlaySound(VanillaSoundID.refuel);
        Global.Game.RunCallbackFiltered(VanillaLevelCallbacks.POST_CONTRAPTION_SACRIFICE, param, entity.GetDefinitionID());
    }
}
