/*
 * Takes its parent along through the air. Update puts the parent's centre at the balloon, while
 * DragAura keeps a buff on it. A locked chest is stunned when its balloon dies.
 */
namespace Lumo.Vanilla.GameContent.Enemies;

/// <summary>Carries somebody.</summary>
[AutoEntityBehaviourDefinition("balloon")]
public class Balloon : EntityBehaviourDefinition
{
    private const float FLY_HEIGHT = 120;
    private const float CHEST_STUN_SECONDS = 10;

    private static readonly Vector3 loadOffset = new(0, 0, -3);

    public Balloon(string nsp, string name) : base(nsp, name) => AddAura(new DragAura());

    public override void Init(Entity entity)
    {
        base.Init(entity);
        FlyBuff.AddToEntity(entity, FLY_HEIGHT);
    }

    public override void Update(Entity entity)
    {
        base.Update(entity);
        // Without a parent it just floats.
        if (entity.Parent is { } parent)
            DragParent(entity, parent);
    }

    public override void PostDeath(Entity entity, DeathInfo deathInfo)
    {
        base.PostDeath(entity, deathInfo);
        if (entity.Parent is { } parent && parent.IsEntityOf(VanillaBossID.lockedChest))
            LockedChest.Stun(parent, CHEST_STUN_SECONDS);
    }

    /// <summary>
    /// Sets the centre, not the position, so tall and short passengers hang at the same point.
    /// </summary>
    public static void DragParent(Entity entity, Entity parent) => parent.SetCenter(entity.Position + loadOffset);

    public class DragAura() : AuraEffectDefinition(VanillaBuffID.Entity.draggedByBalloon)
    {
        public override void GetAuraTargets(AuraEffect auraEffect, List<IBuffTarget> results)
        {
            // The parent is looked up whenever targets are asked for, so the buff follows a change
            // of parent.
            if (auraEffect.Source.GetEntity()?.Parent is { } parent)
                results.Add(parent);
        }
    }
}
