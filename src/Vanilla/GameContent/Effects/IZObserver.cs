/*
 * Watches its lane and produces one emerald as soon as an active hostile enemy stands left of its
 * right edge. The Pass field remembers this, so the stat, the pickup and the sound come once per
 * entity, while the animation flag is set from the field on each update.
 */
namespace Lumo.Vanilla.GameContent.Effects;

/// <summary>Pays an emerald to the first who gets past it.</summary>
[AutoEntityBehaviourDefinition(VanillaEffectNames.izObserver)]
public class IZObserver(string nsp, string name) : EffectBehaviour(nsp, name)
{
    public static readonly VanillaEntityPropertyMeta<bool> PROP_PASS = new("Pass");

    public override void Update(Entity entity)
    {
        base.Update(entity);
        if (!IsPass(entity) && HasPassed(entity))
        {
            SetPass(entity, true);
            Global.Saves.AddStat(VanillaStats.CATEGORY_IZ_OBSERVER_TRIGGER, entity.Level.StageID, 1);
            entity.Produce(VanillaPickupID.emerald);
            entity.PlaySound(VanillaSoundID.gulp);
        }
        entity.SetAnimationBool("Pass", IsPass(entity));
    }

    private static bool HasPassed(Entity observer)
    {
        // The enemy's position counts, not its bounds, and an X equal to the edge hasn't passed
        // yet.
        var (lane, right) = (observer.GetLane(), observer.GetBounds().Max.X);
        return observer.Level.EntityExists(e =>
            e.Type == EntityTypes.ENEMY && e.IsHostileEntity() && !e.IsNotActiveEnemy() && e.GetLane() == lane && e.Position.X < right);
    }

    public static bool IsPass(Entity entity) => entity.GetBehaviourField(PROP_PASS);
    public static void SetPass(Entity entity, bool value) => entity.SetBehaviourField(PROP_PASS, value);
}
