namespace Lumo.Vanilla.GameContent.Artifacts.Chapter1;

/// <summary>Nothing can harm a contraption at its greatest moment.</summary>
[AutoArtifactDefinition(VanillaArtifactNames.dreamKey)]
public class DreamKey : ArtifactDefinition
{
    public static readonly NamespaceID ID = VanillaArtifactID.dreamKey;

    public DreamKey(string nsp, string name) : base(nsp, name)
    {
        AddTrigger(VanillaLevelCallbacks.POST_CONTRAPTION_EVOKE, PostContraptionEvokeCallback);
        AddAura(new EvokedContraptionInvincibleAura());
    }

    private void PostContraptionEvokeCallback(EntityCallbackParams param, CallbackResult result)
    {
        if (param.entity.Level.GetArtifact(ID) is not { } artifact)
            return;
        param.entity.HealEffectsSourced(param.entity.GetMaxHealth(), new ArtifactSourceReference(artifact));
        artifact.Highlight();
    }

    public class EvokedContraptionInvincibleAura() : AuraEffectDefinition(VanillaBuffID.Contraption.dreamKeyShield, 7)
    {
        public override void GetAuraTargets(AuraEffect auraEffect, List<IBuffTarget> results)
        {
            foreach (var contraption in auraEffect.Level.EnumerateEntities(EntityTypes.PLANT))
            {
                if (contraption.IsEvoked())
                    results.Add(contraption);
            }
        }
    }
}
