/*
 * Keeps a buff on friendly light sources through an aura, and refreshes that aura early when a
 * light source of the plant type appears.
 */
namespace Lumo.Vanilla.GameContent.Artifacts.Chapter3;

/// <summary>Lights shine less far and work the harder.</summary>
[AutoArtifactDefinition(VanillaArtifactNames.brokenLantern)]
public class BrokenLantern : GlowingArtifact
{
    public BrokenLantern(string nsp, string name) : base(nsp, name)
    {
        AddAura(new Aura());
        AddTrigger(LevelCallbacks.POST_ENTITY_INIT, PostContraptionInitCallback, 0, CallbackFilter.Of(EntityTypes.PLANT));
    }

    private void PostContraptionInitCallback(EntityCallbackParams param, CallbackResult result)
    {
        // Spares a new light the wait for the aura's next regular refresh. In a level without the
        // artifact the chain ends at null and nothing happens.
        if (param.entity.IsLightSource())
            param.entity.Level.GetArtifact(GetID())?.GetAuraEffect<Aura>()?.UpdateAura();
    }

    public class Aura() : AuraEffectDefinition(VanillaBuffID.Contraption.brokenLantern, 4)
    {
        public override void GetAuraTargets(AuraEffect auraEffect, List<IBuffTarget> results)
        {
            foreach (var contraption in auraEffect.Level.EnumerateEntities(EntityTypes.PLANT))
            {
                // The side is checked here and not in the callback, so a hostile light can cause a
                // refresh but gets no buff.
                if (contraption.IsLightSource() && contraption.IsFriendlyEntity())
                    results.Add(contraption);
            }
        }
    }
}
