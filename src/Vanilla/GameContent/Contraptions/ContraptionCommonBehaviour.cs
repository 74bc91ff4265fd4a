/*
 * Puts nocturnal contraptions to sleep if it is day when they are set up, and cleans up after
 * deaths. The death effects decide whether the body goes and who hears of it.
 */
namespace Lumo.Vanilla.GameContent.Contraptions;

/// <summary>What all contraptions have in common: the nocturnal ones sleep by day, and all of them die alike.</summary>
[AutoEntityBehaviourDefinition("contraption_common")]
public class ContraptionCommonBehaviour(string nsp, string name) : EntityBehaviourDefinition(nsp, name)
{
    public override void Init(Entity entity)
    {
        base.Init(entity);
        if (entity.IsNocturnal() && entity.Level.IsDay())
            entity.AddBuff(VanillaBuffID.Contraption.nocturnal);
    }

    public override void PostDeath(Entity entity, DeathInfo deathInfo)
    {
        base.PostDeath(entity, deathInfo);
        if (deathInfo.HasEffect(VanillaDamageEffects.SACRIFICE))
        {
            // A sacrificed contraption is not removed here; it stays with this buff.
            entity.AddBuff(VanillaBuffID.Contraption.sacrificed);
        }
        else
        {
            // The sound is left out for deaths that remove the entity by themselves, such as
            // silent blasts.
            if (!entity.WillRemoveOnDeath(deathInfo))
                entity.PlayDeathSound();
            entity.Remove();
        }

        // Sacrifices are reported as destruction too, but digging up with a pickaxe is not.
        if (!deathInfo.HasEffect(VanillaDamageEffects.PICKAXE))
        {
            entity.Level.Triggers.RunCallbackFiltered(
                VanillaLevelCallbacks.POST_CONTRAPTION_DESTROY, new(entity), entity.GetDefinitionID());
        }
    }
}
