/*
 * Blows up with a blast that hurts in a range and throws the killed into the air. The interface
 * method is the entry that respects the dumb flag, and the static Explode does the work for it and
 * for other callers. Lightning damage adds a charged buff through PostTakeDamage, and Explode
 * reads that buff and the evoked flag to add their extra effects.
 */
namespace Lumo.Vanilla.GameContent.Contraptions.Chapter1;

/// <summary>What burns down to it explodes. Struck by lightning it is charged, and its explosion reaches everybody.</summary>
[AutoEntityBehaviourDefinition(VanillaContraptionNames.tnt)]
public partial class TNT(string nsp, string name) : ContraptionBehaviour(nsp, name), IExplodeContraptionBehaviour
{
    /// <summary>A dumb one fizzles.</summary>
    public static readonly VanillaBuffPropertyMeta<bool> PROP_DUMB = new("dumb");

    private const float THROW_SPEED = 25;

    private static readonly DamageEffectList blastEffects = new(
        VanillaDamageEffects.MUTE, VanillaDamageEffects.DAMAGE_BODY_AFTER_ARMOR_BROKEN, VanillaDamageEffects.EXPLOSION);
    private static readonly DamageEffectList dischargeEffects = new(VanillaDamageEffects.LIGHTNING, VanillaDamageEffects.IGNORE_ARMOR);

    public override void PostTakeDamage(DamageOutput result)
    {
        base.PostTakeDamage(result);
        // No body result counts as not struck. The discharge of a charged TNT carries the
        // lightning effect too, so it can charge a TNT that it hits.
        if (result.BodyResult?.HasEffect(VanillaDamageEffects.LIGHTNING) == true)
            Charge(result.Entity);
    }

    void IExplodeContraptionBehaviour.Explode(Entity entity, float range, float damage)
    {
        // Only this path looks at the flag. A caller of the static method gets the blast even from
        // a dumb entity.
        if (!IsDumb(entity))
        {
            Explode(entity, range, damage);
            return;
        }
        entity.Remove();
        entity.PlaySound(VanillaSoundID.pop);
    }

    /// <summary>Works for everything that goes off like a TNT.</summary>
    public static DamageOutput[] Explode(Entity entity, float range, float damage)
    {
        var outputs = entity.Explode(entity.Position, range, entity.GetFaction(), damage, blastEffects);
        foreach (var output in outputs)
        {
            if (output.BodyResult?.Fatal != true)
                continue;
            var distance = Vector3.Distance(output.Entity.Position, entity.Position);
            // Full speed 25 at the center, half of it at the edge: at distance 50 in a range of
            // 100 it is 18.75. The cap keeps targets beyond the range at 12.5, and a range of 0 or
            // less gives 12.5 as well.
            output.Entity.Velocity += Vector3.Up * (THROW_SPEED * (1 - 0.5f * (range > 0 ? MathF.Min(distance / range, 1) : 1)));
        }
        Explosion.Spawn(entity, entity.GetCenter(), range);
        entity.PlaySound(VanillaSoundID.explosion);
        entity.Level.ShakeScreen(10, 0, 15);

        if (entity.IsEvoked())
            EvokedExplode(entity, range, damage);
        if (IsCharged(entity))
            ChargedExplode(entity);
        // Runs last, so listeners see the level after blast, thrown TNT and discharge.
        entity.Level.Triggers.RunCallbackFiltered(VanillaLevelCallbacks.POST_CONTRAPTION_DETONATE, new(entity), entity.GetDefinitionID());
        return outputs;
    }

    public static void Charge(Entity tnt)
    {
        // The check keeps repeated lightning from stacking the buff.
        if (!IsCharged(tnt))
            tnt.AddBuff(VanillaBuffID.Contraption.tntCharged);
    }

    public static bool IsCharged(Entity tnt) => tnt.HasBuff(VanillaBuffID.Contraption.tntCharged);
    public static bool IsDumb(Entity entity) => entity.GetProperty(PROP_DUMB);
    public static void SetDumb(Entity entity, bool value) => entity.SetProperty(PROP_DUMB, value);
}
