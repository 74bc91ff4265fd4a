/*
 * Waits for a hostile enemy, swings, kills the enemies that touch it and vanishes in smoke. The
 * entity state drives this: PostCollision turns idle into triggered, Update lets the timer run,
 * calls Strike and turns triggered into damaged, and a second run of the timer ends in removal. No
 * path leads back to idle, so a hoe swings once. Hoes still lying there are removed when the level
 * stops.
 */
namespace Lumo.Vanilla.GameContent.Effects;

/// <summary>Lies in the grass with its teeth up.</summary>
[AutoEntityBehaviourDefinition(VanillaEffectNames.hoe)]
public class Hoe : EffectBehaviour
{
    public const int STATE_IDLE = 0;
    public const int STATE_TRIGGERED = 10000;
    public const int STATE_DAMAGED = 10001;

    public static readonly NamespaceID ID = VanillaEffectID.hoe;
    public static readonly VanillaEntityPropertyMeta<FrameTimer> PROP_STATE_TIMER = new("StateTimer");

    private const int SWING_TIME = 5;
    private const int VANISH_TIME = 30;

    public Hoe(string nsp, string name) : base(nsp, name) => AddTrigger(LogicLevelCallbacks.POST_LEVEL_STOP, PostLevelStop);

    public override void Init(Entity entity)
    {
        base.Init(entity);
        entity.CollisionMaskHostile = EntityCollisionHelper.MASK_ENEMY;
        // Created here but left standing while the hoe is idle, so the 5 ticks begin with the
        // touch.
        SetStateTimer(entity, new FrameTimer(SWING_TIME));
    }

    public override void PostCollision(EntityCollision collision, int state)
    {
        base.PostCollision(collision, state);
        var (hoe, other) = (collision.Entity, collision.Other);
        // Both sides must touch with their main colliders, and a hoe that has left idle ignores
        // further enemies, so they can't restart the swing.
        if (state == EntityCollisionHelper.STATE_EXIT || hoe.State != STATE_IDLE || !collision.Collider.IsForMain() || !collision.OtherCollider.IsForMain())
            return;
        if (other.Type != EntityTypes.ENEMY || !other.IsHostile(hoe))
            return;
        hoe.State = STATE_TRIGGERED;
        hoe.SetAnimationBool("Triggered", true);
        hoe.PlaySound(VanillaSoundID.swing);
    }

    public override void Update(Entity entity)
    {
        base.Update(entity);
        // The state is tested before the timer, because RunToExpired moves the timer on and must
        // not be reached while idle.
        if (entity.State is not (STATE_TRIGGERED or STATE_DAMAGED) || GetStateTimer(entity) is not { } timer || !timer.RunToExpired())
            return;
        if (entity.State == STATE_DAMAGED)
        {
            var param = new SpawnParams();
            param.SetProperty(EngineEntityProps.SIZE, entity.GetSize());
            entity.Spawn(VanillaEffectID.smoke, entity.Position, param);
            entity.Remove();
            return;
        }
        Strike(entity);
        entity.State = STATE_DAMAGED;
        // The same timer now measures the 30 ticks until the hoe vanishes.
        timer.ResetTime(VANISH_TIME);
    }

    private void Strike(Entity hoe)
    {
        // Strikes whoever touches the hoe now, not the one who set it off: an enemy that left
        // during the swing escapes, and one that came in meanwhile dies too.
        using var lease = ListPool<EntityCollision>.Rent(out var collisions);
        hoe.GetCurrentCollisions(collisions);
        // An enemy can show up in several collisions, so Distinct lets it die once. The array is
        // complete before the first Die, so the loop doesn't depend on the rented list while
        // enemies die.
        foreach (var target in collisions.Select(static collision => collision.Other).Distinct().ToArray())
        {
            if (!target.Exists() || target.Type != EntityTypes.ENEMY || !target.IsHostile(hoe))
                continue;
            target.Die(hoe);
            target.PlaySound(VanillaSoundID.bonk);
        }
    }

    private static void PostLevelStop(LevelCallbackParams param, CallbackResult result)
    {
        foreach (var hoe in param.level.FindEntities(ID))
            hoe.Remove();
    }

    public static FrameTimer? GetStateTimer(Entity entity) => entity.GetBehaviourField(ID, PROP_STATE_TIMER);
    public static void SetStateTimer(Entity entity, FrameTimer? timer) => entity.SetBehaviourField(ID, PROP_STATE_TIMER, timer);
}
