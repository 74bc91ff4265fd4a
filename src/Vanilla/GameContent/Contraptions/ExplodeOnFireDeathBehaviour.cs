/*
 * Listens for deaths in the level and turns some of them into explosions. One of the three damage
 * effects is enough.
 */
namespace Lumo.Vanilla.GameContent.Contraptions;

/// <summary>Explodes when fire, another explosion or a sacrifice kills it.</summary>
[AutoEntityBehaviourDefinition("explode_on_fire_death")]
public class ExplodeOnFireDeathBehaviour : AIEntityBehaviour
{
    public ExplodeOnFireDeathBehaviour(string nsp, string name) : base(nsp, name)
    {
        AddTrigger(LevelCallbacks.POST_ENTITY_DEATH, PostContraptionDeath, filter: EntityTypes.PLANT);
    }

    private void PostContraptionDeath(LevelCallbacks.EntityDeathParams param, CallbackResult result)
    {
        var (entity, info) = param;
        // The trigger reports deaths of other plants too, so those without this behaviour are
        // passed over.
        if (!entity.HasBehaviour(this))
            return;
        if (!info.HasEffect(VanillaDamageEffects.SACRIFICE)
            && !info.HasEffect(VanillaDamageEffects.FIRE)
            && !info.HasEffect(VanillaDamageEffects.EXPLOSION))
            return;
        // The blast reads range and damage from the entity, so removal comes after it.
        entity.BehaviourExplode(entity.GetRange(), entity.GetDamage());
        entity.Remove();
    }
}
