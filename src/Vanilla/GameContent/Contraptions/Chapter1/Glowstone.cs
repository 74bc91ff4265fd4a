namespace Lumo.Vanilla.GameContent.Contraptions.Chapter1;

/// <summary>Lights its surroundings and keeps all there loyal. Evoked, it blinds the whole lawn.</summary>
[AutoEntityBehaviourDefinition(VanillaContraptionNames.glowstone)]
public class Glowstone : ContraptionBehaviour
{
    private const int STUN_TIME = 150;

    public Glowstone(string nsp, string name) : base(nsp, name) => AddAura(new GlowstoneAura());

    public override void Init(Entity entity)
    {
        base.Init(entity);
        entity.PlaySound(VanillaSoundID.glowstone);
        entity.UpdateShineRing();
    }

    protected override void UpdateLogic(Entity entity)
    {
        base.UpdateLogic(entity);
        entity.UpdateShineRing();
    }

    protected override void OnEvoke(Entity entity)
    {
        base.OnEvoke(entity);
        entity.AddBuff<GlowstoneEvokeBuff>();
        entity.Spawn(VanillaEffectID.stunningFlash, entity.GetCenter());
        var stunned = false;
        foreach (var other in entity.Level.GetEntities())
            stunned |= Flash(entity, other);
        if (stunned)
            entity.PlaySound(VanillaSoundID.stunned);
    }

    /// <summary>True for a stunned enemy.</summary>
    private static bool Flash(Entity entity, Entity other)
    {
        if (other.Type == EntityTypes.ENEMY && other.IsHostile(entity) && other.CanDeactive())
        {
            other.Stun(STUN_TIME);
            return true;
        }
        if (other.Type == EntityTypes.PLANT && other.IsCharmed())
        {
            other.RemoveCharm(new EntitySourceReference(entity));
            other.PlaySound(VanillaSoundID.mindClear);
        }
        else if (other.IsEntityOf(VanillaProjectileID.compellingOrb) && other.IsHostile(entity))
        {
            other.Die();
        }
        return false;
    }

    public class GlowstoneAura() : AuraEffectDefinition(VanillaBuffID.Contraption.glowstoneProtected, 4)
    {
        public override void GetAuraTargets(AuraEffect auraEffect, List<IBuffTarget> results)
        {
            if (auraEffect.Source.GetEntity() is not { } entity)
                return;
            using var lease = SetPool<long>.Rent(out var detectBuffer);
            entity.Level.GetIlluminatiingEntitiesNonAlloc(entity, detectBuffer);
            foreach (var id in detectBuffer)
            {
                if (entity.Level.FindEntityByID(id) is { } target && target.ExistsAndAlive() && target.IsVulnerableEntity())
                    results.Add(target);
            }
        }
    }
}
