/*
 * Throws off fragments in proportion to body damage. PostTakeDamage adds up the damage, Update
 * spends the sum on the fragment entity made in Init, and PostDeath adds a last burst.
 */
namespace Lumo.Vanilla.GameContent.Behaviours;

/// <summary>Splinters when hit: the harder, the more.</summary>
[AutoEntityBehaviourDefinition("fragmented")]
public class FragmentedBehaviour(string nsp, string name) : EntityBehaviourDefinition(nsp, name)
{
    public override void Init(Entity entity)
    {
        base.Init(entity);
        entity.SetFragment(new EntityID(entity.CreateFragment()));
    }

    public override void Update(Entity entity)
    {
        base.Update(entity);
        if (entity.GetOrCreateFragment() is { } fragment)
            Fragment.AddEmitSpeed(fragment, entity.GetFragmentTickDamage());
        // Cleared after use so that one hit feeds the emitter once, and cleared even when no
        // fragment could be had.
        entity.SetFragmentTickDamage(0);
    }

    public override void PostTakeDamage(DamageOutput result)
    {
        base.PostTakeDamage(result);
        if (result.BodyResult is { } body && !result.Entity.NoDamageFragments())
            result.Entity.AddFragmentTickDamage(body.Amount);
    }

    public override void PostDeath(Entity entity, DeathInfo deathInfo)
    {
        base.PostDeath(entity, deathInfo);
        // These deaths leave no debris, nor does one that removes the entity; other deaths go on
        // to the burst.
        if (deathInfo.HasEffect(VanillaDamageEffects.SACRIFICE) || deathInfo.HasEffect(VanillaDamageEffects.FALL_OFF)
            || deathInfo.HasEffect(VanillaDamageEffects.DROWN) || entity.WillRemoveOnDeath(deathInfo))
            return;
        if (entity.GetOrCreateFragment() is not { } fragment)
            return;
        Fragment.AddEmitSpeed(fragment, FragmentExt.DEATH_EMIT_SPEED);
        fragment.TriggerModel("Break");
    }
}
