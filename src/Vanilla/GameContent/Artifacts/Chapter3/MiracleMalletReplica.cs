/*
 * Keeps a buff on the player's contraptions through its aura, which takes its targets and its
 * refresh interval of 1 from FriendlyContraptionAura.
 */
namespace Lumo.Vanilla.GameContent.Artifacts.Chapter3;

/// <summary>Everything hits a little harder.</summary>
[AutoArtifactDefinition(VanillaArtifactNames.miracleMalletReplica)]
public class MiracleMalletReplica : GlowingArtifact
{
    public MiracleMalletReplica(string nsp, string name) : base(nsp, name) => AddAura(new DamageAura());

    public class DamageAura() : FriendlyContraptionAura(VanillaBuffID.Contraption.miracleMalletReplicaDamage);
}
