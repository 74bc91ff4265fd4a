/*
 * Keeps a buff on the level itself through its aura, refreshed at an interval of 15 instead of the
 * default 1.
 */
namespace Lumo.Vanilla.GameContent.Artifacts.Chapter4;

/// <summary>Picks up what lies about.</summary>
[AutoArtifactDefinition(VanillaArtifactNames.greedyVacuum)]
public class GreedyVacuum : GlowingArtifact
{
    public GreedyVacuum(string nsp, string name) : base(nsp, name) => AddAura(new Aura());

    public class Aura() : WholeLevelAura(VanillaBuffID.Level.greedyVacuum, 15);
}
