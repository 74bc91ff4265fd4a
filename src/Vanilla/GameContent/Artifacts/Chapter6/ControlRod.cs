/*
 * Keeps a buff on the level's seed packs through its aura, and puts another on each enemy-type
 * entity as it is initialised.
 */
namespace Lumo.Vanilla.GameContent.Artifacts.Chapter6;

/// <summary>More power for the blueprints, and for the enemies too.</summary>
[AutoArtifactDefinition(VanillaArtifactNames.controlRod)]
public class ControlRod : GlowingArtifact
{
    public ControlRod(string nsp, string name) : base(nsp, name)
    {
        AddAura(new BlueprintAura());
        AddTrigger(LevelCallbacks.POST_ENTITY_INIT, PostEnemyInitCallback, 0, CallbackFilter.Of(EntityTypes.ENEMY));
    }

    private void PostEnemyInitCallback(EntityCallbackParams param, CallbackResult result)
    {
        // Each copy adds a buff of its own, and without the artifact the loop is empty. Only the
        // entity type is filtered, so the enemy's side makes no difference.
        foreach (var artifact in param.entity.Level.GetCopies(this))
        {
            artifact.Highlight();
            param.entity.AddBuff<ControlRodUnstableBuff>();
        }
    }

    public class BlueprintAura() : AuraEffectDefinition(VanillaBuffID.SeedPack.controlRodRecharge, 4)
    {
        public override void GetAuraTargets(AuraEffect auraEffect, List<IBuffTarget> results)
        {
            for (var i = 0; i < auraEffect.Level.GetSeedSlotCount(); i++)
            {
                // An empty slot gives null and is passed over.
                if (auraEffect.Level.GetSeedPackAt(i) is { } pack)
                    results.Add(pack);
            }
        }
    }
}
