namespace Lumo.Vanilla.GameContent.Artifacts.Chapter2;

/// <summary>Every empty slot feeds it.</summary>
[AutoArtifactDefinition(VanillaArtifactNames.bottledBlackhole)]
public class BottledBlackhole : ArtifactDefinition
{
    public BottledBlackhole(string nsp, string name) : base(nsp, name) => AddAura(new DamageAura());

    public override void PostUpdate(Artifact artifact)
    {
        base.PostUpdate(artifact);
        artifact.SetGlowing(!artifact.Level.IsConveyorMode() && CountEmptySlots(artifact.Level) > 0);
    }

    private static int CountEmptySlots(LevelEngine level) => level.GetSeedSlotCount() - level.GetSeedPackCount();

    public class DamageAura() : FriendlyContraptionAura(VanillaBuffID.Contraption.bottledBlackholeDamage)
    {
        private const float DAMAGE_PER_SLOT = 0.1f;

        public override void UpdateTargetBuff(AuraEffect effect, IBuffTarget target, Buff buff)
        {
            base.UpdateTargetBuff(effect, target, buff);
            if (!effect.Level.IsConveyorMode())
                BottledBlackholeDamageBuff.SetDamageMultiplier(buff, CountEmptySlots(effect.Level) * DAMAGE_PER_SLOT);
        }
    }
}
