/*
 * Drives an orb through two states, hovering on a timer and then flying in a straight line. Both
 * the target and the parent must stay alive, or the orb dies and leaves smoke. The hit handler
 * decides whether the struck entity is charmed for the parent, and the sound it plays tells the
 * two outcomes apart.
 */
namespace Lumo.Vanilla.GameContent.Projectiles;

/// <summary>Hovers for a second, then darts at its target and wins it for its caster.</summary>
[AutoEntityBehaviourDefinition(VanillaProjectileNames.compellingOrb)]
public class CompellingOrb : EntityBehaviourDefinition
{
    public const int STATE_IDLE = 0;
    public const int STATE_FLY = 10000;
    public static readonly VanillaEntityPropertyMeta<FrameTimer> PROP_STATE_TIMER = new("StateTimer");

    private const int HOVER_TIME = 30;
    private const float SPEED = 20;
    private const float SPIN = 10;
    private static readonly Color smokeTint = new(1, 0, 1, 1);

    public CompellingOrb(string nsp, string name) : base(nsp, name) => AddTrigger(VanillaLevelCallbacks.POST_PROJECTILE_HIT, PostProjectileHit);

    public override void Init(Entity entity)
    {
        base.Init(entity);
        SetStateTimer(entity, new FrameTimer(HOVER_TIME));
    }

    public override void Update(Entity entity)
    {
        base.Update(entity);
        // Checked before anything else, since the aim below reads the target.
        if (!entity.Target.ExistsAndAlive() || !entity.Parent.ExistsAndAlive())
        {
            entity.Die();
            return;
        }
        if (entity.State == STATE_IDLE && GetStateTimer(entity).RunToExpiredAndNotNull())
        {
            entity.State = STATE_FLY;
            // Aimed only once, when the state changes. The orb does not follow a target that moves
            // afterwards.
            entity.Velocity = (entity.Target.GetCenter() - entity.GetCenter()).Normalized * SPEED;
        }
        entity.RenderRotation += new Vector3(0, 0, SPIN);
    }

    public override void PostDeath(Entity entity, DeathInfo deathInfo)
    {
        base.PostDeath(entity, deathInfo);
        var param = new SpawnParams();
        param.SetProperty(EngineEntityProps.TINT, smokeTint);
        // The smoke takes the orb's scaled size, so it matches what vanished.
        param.SetProperty(EngineEntityProps.SIZE, entity.GetScaledSize());
        entity.Spawn(VanillaEffectID.smoke, entity.Position, param);
    }

    /// <summary>
    /// The "or" patterns belong to the type test alone, so every condition before it applies to all
    /// three types. Already loyal or charmed targets are refused.
    /// </summary>
    public static bool CanControl(Entity mesmerizer, Entity target) =>
        target != mesmerizer && !target.IsLoyal() && !target.IsCharmed()
        && target.Type is EntityTypes.PLANT or EntityTypes.ENEMY or EntityTypes.OBSTACLE;

    private void PostProjectileHit(VanillaLevelCallbacks.PostProjectileHitParams param, CallbackResult result)
    {
        var (orb, other) = (param.hit.Projectile, param.hit.Other);
        // A hit on a shield ends here, with neither charm nor sound.
        if (!orb.HasBehaviour(this) || param.hit.Shield is not null)
            return;
        // The orb may strike something other than its target, so the struck entity is tested
        // itself, and the parent is checked again before it becomes the controller.
        if (orb.Parent.ExistsAndAlive() && CanControl(orb.Parent, other))
        {
            other.CharmWithController(orb.Parent, new EntitySourceReference(orb));
            other.PlaySound(VanillaSoundID.mindControl);
        }
        else
        {
            other.PlaySound(VanillaSoundID.mindClear);
        }
    }

    public static FrameTimer? GetStateTimer(Entity entity) => entity.GetBehaviourField(PROP_STATE_TIMER);
    public static void SetStateTimer(Entity entity, FrameTimer? timer) => entity.SetBehaviourField(PROP_STATE_TIMER, timer);
}
