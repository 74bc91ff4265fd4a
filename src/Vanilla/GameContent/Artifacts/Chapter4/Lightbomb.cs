/*
 * When a friendly contraption detonates, each copy of the artifact deals the contraption's cost as
 * damage to the vulnerable entities hostile to it, wherever they are in the level.
 */
namespace Lumo.Vanilla.GameContent.Artifacts.Chapter4;

/// <summary>An explosion that everybody sees hurts everybody, as much as it cost.</summary>
[AutoArtifactDefinition(VanillaArtifactNames.lightbomb)]
public class Lightbomb : ArtifactDefinition
{
    private static readonly DamageEffectList damageEffects = new(VanillaDamageEffects.IGNORE_ARMOR, VanillaDamageEffects.LIGHT, VanillaDamageEffects.MUTE);

    public Lightbomb(string nsp, string name) : base(nsp, name) => AddTrigger(VanillaLevelCallbacks.POST_CONTRAPTION_DETONATE, PostContraptionDetonateCallback);

    private void PostContraptionDetonateCallback(EntityCallbackParams param, CallbackResult result)
    {
        var contraption = param.entity;
        // A contraption that cost nothing would deal no damage, so it gets no flash and no sound
        // either.
        if (!contraption.IsFriendlyEntity() || contraption.GetCost() <= 0)
            return;
        foreach (var artifact in contraption.Level.GetCopies(this))
        {
            artifact.Highlight();
            // Runs once per copy: with two copies, a contraption that costs 150 deals 150 in each
            // of two rounds, and each round looks for its targets anew.
            Flash(contraption);
        }
    }

    private static void Flash(Entity contraption)
    {
        foreach (var target in contraption.Level.FindEntities(entity => entity.IsVulnerableEntity() && entity.IsHostile(contraption)))
            target.TakeDamage(contraption.GetCost(), damageEffects, contraption);
        contraption.Spawn(VanillaEffectID.stunningFlash, contraption.GetCenter());
        contraption.PlaySound(VanillaSoundID.evocation);
    }
}
