namespace Lumo.Vanilla.GameContent.Artifacts.Chapter1;

/// <summary>The more there are of a kind, the cheaper the next one.</summary>
[AutoArtifactDefinition(VanillaArtifactNames.theCreaturesHeart)]
public class TheCreaturesHeart : GlowingArtifact
{
    public static readonly NamespaceID ID = VanillaArtifactID.theCreaturesHeart;

    public TheCreaturesHeart(string nsp, string name) : base(nsp, name)
    {
        AddTrigger(LevelCallbacks.POST_LEVEL_START, PostLevelStartCallback);
        AddTrigger(LevelCallbacks.POST_ENTITY_INIT, PostEntityInitCallback, 0, CallbackFilter.Of(EntityTypes.PLANT));
        AddTrigger(LevelCallbacks.POST_ENTITY_REMOVE, PostEntityRemoveCallback, 0, CallbackFilter.Of(EntityTypes.PLANT));
        AddAura(new ReduceCostAura());
    }

    private void PostLevelStartCallback(LevelCallbackParams param, CallbackResult result) => param.level.UpdateAuraOfCopies<ReduceCostAura>(this);
    private void PostEntityInitCallback(EntityCallbackParams param, CallbackResult result) => param.entity.Level.UpdateAuraOfCopies<ReduceCostAura>(this);
    private void PostEntityRemoveCallback(EntityCallbackParams param, CallbackResult result) => param.entity.Level.UpdateAuraOfCopies<ReduceCostAura>(this);

    public class ReduceCostAura() : AuraEffectDefinition(VanillaBuffID.SeedPack.theCreaturesHeartReduceCost, 15)
    {
        private const float REDUCTION = -5;

        public override void GetAuraTargets(AuraEffect auraEffect, List<IBuffTarget> results)
        {
            var level = auraEffect.Level;
            for (var i = 0; i < level.GetSeedSlotCount(); i++)
            {
                if (level.GetSeedPackAt(i) is { } pack && GetEntityID(pack) is { } id
                    && level.Content.GetEntityDefinition(id)?.Type == EntityTypes.PLANT)
                    results.Add(pack);
            }
        }

        public override void UpdateTargetBuff(AuraEffect effect, IBuffTarget target, Buff buff)
        {
            base.UpdateTargetBuff(effect, target, buff);
            if (target is SeedPack pack && GetEntityID(pack) is { } id)
                buff.SetProperty(TheCreaturesHeartReduceCostBuff.PROP_ADDITION, REDUCTION * effect.Level.GetEntityCount(id));
        }

        private static NamespaceID? GetEntityID(SeedPack pack) => pack.GetSeedType() == SeedTypes.ENTITY ? pack.GetSeedEntityID() : null;
    }
}
