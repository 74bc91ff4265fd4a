/*
 * Keeps a buff on wounded hostile entities through its aura, and glows while that aura has at
 * least one target.
 */
namespace Lumo.Vanilla.GameContent.Artifacts.Chapter5;

/// <summary>Smells the wounded.</summary>
[AutoArtifactDefinition(VanillaArtifactNames.dragonTooth)]
public class DragonTooth : ArtifactDefinition
{
    public DragonTooth(string nsp, string name) : base(nsp, name) => AddAura(new Aura());

    public override void PostUpdate(Artifact artifact)
    {
        base.PostUpdate(artifact);
        // A missing aura gives null, and null > 0 is false, so the glow goes out.
        artifact.SetGlowing(artifact.GetAuraEffect<Aura>()?.GetTargetCount() > 0);
    }

    public class Aura() : AuraEffectDefinition(VanillaBuffID.Entity.dragonTooth, 7)
    {
        private const float WOUNDED = 0.5f;

        public override void GetAuraTargets(AuraEffect auraEffect, List<IBuffTarget> results)
        {
            foreach (var entity in auraEffect.Level.EnumerateEntities())
            {
                // Exactly half counts as wounded: 100 of 200 is in, 101 is not. The dead are ruled
                // out separately because zero health would pass that test too.
                if (!entity.IsDead && entity.IsVulnerableEntity() && entity.IsHostileEntity() && entity.Health <= entity.GetMaxHealth() * WOUNDED)
                    results.Add(entity);
            }
        }
    }
}
