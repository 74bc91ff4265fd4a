namespace Lumo.Vanilla.GameContent.Buffs.Contraptions;

/// <summary>Blows along its lane, or over the whole lawn.</summary>
[AutoBuffDefinition(VanillaBuffNames.Contraption.woodenFanBlow)]
public class WoodenFanBlowBuff : BuffDefinition
{
    public static readonly VanillaBuffPropertyMeta<bool> PROP_EVOKED = new("evoked");

    private readonly Detector detector = CreateDetector(false);
    private readonly Detector evokedDetector = CreateDetector(true);

    public WoodenFanBlowBuff(string nsp, string name) : base(nsp, name)
    {
        AddAura(new Aura());
        AddModifier(new BooleanModifier(EngineEntityProps.INVINCIBLE, true, 0));
    }

    public override void PostUpdate(Buff buff)
    {
        base.PostUpdate(buff);
        if (buff.GetEntity() is not { } fan)
            return;
        using var lease = ListPool<Entity>.Rent(out var blown);
        (IsEvoked(buff) ? evokedDetector : detector).DetectEntities(fan, blown);
        foreach (var entity in blown)
        {
            foreach (var behaviour in entity.Definition.GetBehaviours<IBeBlownBehaviour>())
                behaviour.BeBlown(entity, fan);
        }
    }

    private static WoodenFanDetector CreateDetector(bool evoked) => new(evoked)
    {
        mask = EntityCollisionHelper.MASK_ALL,
        factionTarget = FactionTarget.Any,
        canDetectInvisible = true,
    };

    public static bool IsInRange(Entity entity, Entity source, bool evoked) => evoked || entity.GetLane() == source.GetLane();
    public static bool IsEvoked(Buff buff) => buff.GetProperty(PROP_EVOKED);
    public static void SetEvoked(Buff buff, bool value) => buff.SetProperty(PROP_EVOKED, value);

    /// <summary>Pushes the enemies in the wind.</summary>
    public class Aura() : AuraEffectDefinition(VanillaBuffID.Enemy.blownByWoodenFan, 3)
    {
        private readonly Detector detector = CreateDetector(false);
        private readonly Detector evokedDetector = CreateDetector(true);

        public override void GetAuraTargets(AuraEffect auraEffect, List<IBuffTarget> results)
        {
            if (auraEffect.Source is not Buff buff || buff.GetEntity() is not { } fan)
                return;
            using var lease = ListPool<Entity>.Rent(out var detectBuffer);
            (IsEvoked(buff) ? evokedDetector : detector).DetectEntities(fan, detectBuffer);
            results.AddRange(detectBuffer);
        }

        public override void UpdateTargetBuff(AuraEffect effect, IBuffTarget target, Buff buff)
        {
            base.UpdateTargetBuff(effect, target, buff);
            if (effect.Source.GetEntity() is { } fan)
                BlownByWoodenFanBuff.SetSourceID(buff, fan.ID);
        }

        private static WoodenFanDetector CreateDetector(bool evoked) => new(evoked)
        {
            mask = EntityCollisionHelper.MASK_ENEMY,
            factionTarget = FactionTarget.Hostile,
            canDetectInvisible = true,
        };
    }
}
