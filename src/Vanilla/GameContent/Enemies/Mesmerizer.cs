namespace Lumo.Vanilla.GameContent.Enemies;

/// <summary>Casts an orb that turns the player's own contraptions against him.</summary>
[AutoEntityBehaviourDefinition(VanillaEnemyNames.mesmerizer)]
public class Mesmerizer(string nsp, string name) : AIEntityBehaviour(nsp, name)
{
    public const int CAST_COOLDOWN = 300;
    public const int CONTROL_DETECT_TIME = 30;
    public const int STATE_WALK = LogicEnemyStates.WALK;
    public const int STATE_MELEE_ATTACK = LogicEnemyStates.MELEE_ATTACK;
    public const int STATE_CAST = LogicEnemyStates.CAST;

    public static readonly VanillaEntityPropertyMeta<EntityID> PROP_ORB = new("Orb");
    public static readonly VanillaEntityPropertyMeta<FrameTimer> PROP_STATE_TIMER = new("StateTimer");

    private static readonly Detector detector = new DispenserDetector
    {
        mask = EntityCollisionHelper.MASK_PLANT | EntityCollisionHelper.MASK_ENEMY | EntityCollisionHelper.MASK_OBSTACLE,
        colliderFilter = ColliderFilter,
    };

    public override void Init(Entity entity)
    {
        base.Init(entity);
        SetStateTimer(entity, new FrameTimer(CAST_COOLDOWN));
    }

    protected override void UpdateAI(Entity entity)
    {
        base.UpdateAI(entity);
        if (entity.State == STATE_CAST)
        {
            if (!GetOrb(entity).ExistsAndAlive())
                EndCasting(entity);
        }
        else if (entity.State == STATE_WALK && GetStateTimer(entity) is { } timer && timer.RunToExpired(entity.GetAttackSpeed()))
        {
            var x = entity.Position.X;
            if (detector.DetectEntityWithTheLeast(entity, target => MathF.Abs(x - target.Position.X)) is { } target)
                Cast(entity, target);
            else
                timer.Frame = CONTROL_DETECT_TIME;
        }
    }

    public override void PostDeath(Entity entity, DeathInfo deathInfo)
    {
        base.PostDeath(entity, deathInfo);
        if (entity.State == STATE_CAST)
            EndCasting(entity);
    }

    public static void EndCasting(Entity entity)
    {
        GetStateTimer(entity)?.ResetTime(CAST_COOLDOWN);
        entity.SetCasting(false);
    }

    private static void Cast(Entity entity, Entity target)
    {
        var param = entity.GetShootParams();
        param.damage = 0;
        if (entity.ShootProjectile(param) is not { } orb)
            return;
        orb.Target = target;
        orb.SetParent(entity);
        SetOrb(entity, orb);
        entity.SetCasting(true);
    }

    private static bool ColliderFilter(DetectionParams self, IEntityCollider collider) =>
        collider.IsForMain() && CompellingOrb.CanControl(self.entity, collider.Entity) && !collider.Entity.IsFloor();

    public static Entity? GetOrb(Entity entity) => entity.GetBehaviourField(PROP_ORB)?.GetEntity(entity.Level);
    public static void SetOrb(Entity entity, Entity? value) => entity.SetBehaviourField(PROP_ORB, new EntityID(value));
    public static FrameTimer? GetStateTimer(Entity entity) => entity.GetBehaviourField(PROP_STATE_TIMER);
    public static void SetStateTimer(Entity entity, FrameTimer? value) => entity.SetBehaviourField(PROP_STATE_TIMER, value);
}
