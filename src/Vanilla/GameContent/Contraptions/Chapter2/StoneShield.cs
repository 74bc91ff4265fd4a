/*
 * Protects others in two ways. ProtectExplosionAura lists the friendly main and carrier entities
 * in the cells the shield takes, as targets for its buff. Evocation searches a sphere for friendly
 * contraptions, the shield included, and gives each IronCurtainBuff with a fixed timeout.
 */
namespace Lumo.Vanilla.GameContent.Contraptions.Chapter2;

/// <summary>No explosion hurts those in its cell. Evoked, nothing hurts those around it.</summary>
[AutoEntityBehaviourDefinition(VanillaContraptionNames.stoneShield)]
public class StoneShield : ContraptionBehaviour
{
    private const float EVOCATION_RADIUS = 100;
    private const int INVINCIBLE_TIME = 150;

    private readonly Detector evocationDetector = new SphereDetector(EVOCATION_RADIUS)
    {
        factionTarget = FactionTarget.Friendly,
        canDetectInvisible = true,
        includeSelf = true,
    };

    public StoneShield(string nsp, string name) : base(nsp, name) => AddAura(new ProtectExplosionAura());

    protected override void OnEvoke(Entity entity)
    {
        base.OnEvoke(entity);
        using var lease = ListPool<Entity>.Rent(out var detectBuffer);
        evocationDetector.DetectEntities(entity, detectBuffer);
        foreach (var target in detectBuffer)
        {
            // The detector filters by faction and not by type, so other friendly entities are
            // dropped here.
            if (target.Type != EntityTypes.PLANT)
                continue;
            // An existing buff is reused, so evoking again sets its timeout back to 150 instead of
            // adding a second buff.
            var buff = target.GetFirstBuff<IronCurtainBuff>() ?? target.AddBuff<IronCurtainBuff>();
            buff.SetProperty(IronCurtainBuff.PROP_TIMEOUT, INVINCIBLE_TIME);
        }
        entity.PlaySound(VanillaSoundID.ironCurtain);
    }

    public class ProtectExplosionAura() : AuraEffectDefinition(VanillaBuffID.Contraption.stoneShieldProtected)
    {
        public override void GetAuraTargets(AuraEffect auraEffect, List<IBuffTarget> results)
        {
            if (auraEffect.Source.GetEntity() is not { } shield)
                return;
            foreach (var grid in shield.GetGridsToTake())
            {
                if (grid is null)
                    continue;
                // Main and carrier are tested separately: one that is missing or hostile does not
                // keep the other from being protected.
                if (grid.GetMainEntity() is { } main && main.IsFriendly(shield))
                    results.Add(main);
                if (grid.GetCarrierEntity() is { } carrier && carrier.IsFriendly(shield))
                    results.Add(carrier);
            }
        }
    }
}
