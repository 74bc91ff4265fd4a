namespace Lumo.Vanilla.GameContent.Enemies;

/// <summary>Casts an orb that turns the player's own contraptions against him.</summary>
[AutoEntityBehaviourDefinition(VanillaEnemyNames.mesmerizer)]
public class Mesmerizer(string nsp, string name) : CasterBehaviour(nsp, name, PROP_STATE_TIMER, CAST_COOLDOWN, CONTROL_DETECT_TIME)
{
    public const int CAST_COOLDOWN = 300;
    public const int CONTROL_DETECT_TIME = 30;

    public static readonly VanillaEntityPropertyMeta<EntityID> PROP_ORB = new("Orb");
    public static readonly VanillaEntityPropertyMeta<FrameTimer> PROP_STATE_TIMER = new("StateTimer");

    private static readonly Detector detector = new DispenserDetector
    {
        mask = EntityCollisionHelper.MASK_PLANT | EntityCollisionHelper.MASK_ENEMY | EntityCollisionHelper.MASK_OBSTACLE,
        colliderFilter = ColliderFilter,
    };

    protected override bool CanCast(Entity entity) => entity.State == STATE_WALK;
    protected override bool IsCastOver(Entity entity, FrameTimer timer) => !GetOrb(entity).ExistsAndAlive();

    protected override bool TryCast(Entity entity)
    {
        var x = entity.Position.X;
        if (detector.DetectEntityWithTheLeast(entity, target => MathF.Abs(x - target.Position.X)) is not { } target)
            return false;
        var param = entity.GetShootParams();
        param.damage = 0;
        if (entity.ShootProjectile(param) is not { } orb)
            return true;
        orb.Target = target;
        orb.SetParent(entity);
        SetOrb(entity, orb);
        StartCasting(entity);
        return true;
    }

    private static bool ColliderFilter(DetectionParams self, IEntityCollider collider) =>
        collider.IsForMain() && CompellingOrb.CanControl(self.entity, collider.Entity) && !collider.Entity.IsFloor();

    public static Entity? GetOrb(Entity entity) => entity.GetBehaviourField(PROP_ORB)?.GetEntity(entity.Level);
    public static void SetOrb(Entity entity, Entity? value) => entity.SetBehaviourField(PROP_ORB, new EntityID(value));
}
