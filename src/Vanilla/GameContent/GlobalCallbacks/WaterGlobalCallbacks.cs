/*
 * Checks each entity after its update and compares where it stands with InWaterBuff, which serves
 * as the memory of whether it was in the water. Effects, sounds and the interaction trigger run
 * only when the two differ, while the visuals are set again on each update spent over water.
 * Entities whose interaction is REMOVE take a path of their own and never get the buff here.
 */
namespace Lumo.Vanilla.GameContent.GlobalCallbacks;

/// <summary>What happens to whom touches water.</summary>
[ModGlobalCallbacks]
public class WaterGlobalCallbacks : VanillaGlobalCallbacks
{
    public override void Apply(Mod mod) => mod.AddTrigger(LevelCallbacks.POST_ENTITY_UPDATE, EntityUpdateCallback);

    private void EntityUpdateCallback(EntityCallbackParams param, CallbackResult result) => UpdateWater(param.entity);

    private static void UpdateWater(Entity entity)
    {
        if (!entity.IsOnWater())
        {
            // Leaving the water area ends the state without a splash or sound, unlike an exit that
            // happens over water in ChangeInWater.
            if (entity.HasBuff<InWaterBuff>())
            {
                entity.RemoveBuffs<InWaterBuff>();
                TriggerWaterInteraction(entity, WaterInteraction.ACTION_EXIT);
                ShowInWater(entity, false);
            }

            return;
        }

        var interaction = entity.GetWaterInteraction();
        if (interaction == WaterInteraction.REMOVE)
        {
            // In the air above the water nothing happens yet; it is removed once it comes down.
            if (entity.IsOnGround)
                RemoveByWater(entity);
            return;
        }

        // Over water but off the ground counts as out of it, so a jump gives an exit and the
        // landing a new enter.
        var inWater = interaction != WaterInteraction.NONE && entity.IsOnGround;
        if (inWater != entity.HasBuff<InWaterBuff>())
            ChangeInWater(entity, inWater);
        ShowInWater(entity, inWater);
    }

    private static void RemoveByWater(Entity entity)
    {
        entity.PlaySplashEffect();
        entity.PlaySplashSound();
        if (entity.IsVulnerableEntity() && !entity.IsDead)
            entity.RemoveDie(entity);
        // Dying may already have taken the entity away, so it is removed only if it still exists.
        // The trigger below runs in both cases, and its listeners get an entity that is already
        // gone.
        if (entity.Exists())
            entity.Remove();
        TriggerWaterInteraction(entity, WaterInteraction.ACTION_REMOVE);
    }

    private static void ChangeInWater(Entity entity, bool inWater)
    {
        entity.PlaySplashEffect();
        if (inWater)
        {
            entity.AddBuff<InWaterBuff>();
            entity.PlaySplashSound();
        }
        else
        {
            entity.RemoveBuffs<InWaterBuff>();
            entity.PlaySound(VanillaSoundID.water);
        }

        TriggerWaterInteraction(entity, inWater ? WaterInteraction.ACTION_ENTER : WaterInteraction.ACTION_EXIT);
    }

    private static void ShowInWater(Entity entity, bool inWater)
    {
        entity.SetAnimationBool("InWater", inWater);
        entity.SetModelProperty("InWater", inWater);
    }

    /// <summary>
    /// The action is also the filter, so listeners can register for just one kind of interaction.
    /// </summary>
    private static void TriggerWaterInteraction(Entity entity, int action) => entity.Level.Triggers.RunCallbackFiltered(
        VanillaLevelCallbacks.POST_WATER_INTERACTION, new VanillaLevelCallbacks.WaterInteractionParams(entity, action), CallbackFilter.Of(action));
}
