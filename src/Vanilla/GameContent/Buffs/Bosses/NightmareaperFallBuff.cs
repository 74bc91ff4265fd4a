/*
 * Pulls its bearer down with extra gravity, has water or air remove it, and makes a splash where
 * water does.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Bosses;

/// <summary>Falls into the lake.</summary>
[AutoBuffDefinition(VanillaBuffNames.Boss.nightmareaperFall)]
public class NightmareaperFallBuff : BuffDefinition
{
    public NightmareaperFallBuff(string nsp, string name) : base(nsp, name)
    {
        AddModifier(new IntModifier(VanillaEntityProps.WATER_INTERACTION, IntegerOperator.Set, WaterInteraction.REMOVE, 0));
        AddModifier(new IntModifier(VanillaEntityProps.AIR_INTERACTION, IntegerOperator.Set, AirInteraction.REMOVE, 0));
        AddModifier(new FloatModifier(EngineEntityProps.GRAVITY, NumberOperator.Add, 1, 0));
        // Only removals by water pass the filter.
        AddTrigger(
            VanillaLevelCallbacks.POST_WATER_INTERACTION, static (param, _) => Splash(param.entity), 0, CallbackFilter.Of(WaterInteraction.ACTION_REMOVE));
    }

    private static void Splash(Entity entity)
    {
        // The level's callback also reports entities without this buff, and they must not splash.
        if (entity.HasBuff<NightmareaperFallBuff>())
            entity.Spawn(VanillaEffectID.nightmareaperSplash, entity.Position);
    }
}
