namespace Lumo.Vanilla.GameContent.Enemies;

/// <summary>Circles its owner and draws every shot to itself.</summary>
[AutoEntityBehaviourDefinition(VanillaEnemyNames.dazizCursedDoll)]
public class DazizCursedDoll(string nsp, string name) : EnemyBehaviour(nsp, name)
{
    public const float ORBIT_DISTANCE = 120;
    public const float ORBIT_ANGLE_SPEED = 2;
    public const float ABSORB_RADIUS = 120;
    public const float ABSORB_SPEED = 5;
    public const float ABSORB_MAX_SPEED = 10;

    public static readonly VanillaEntityPropertyMeta<float> PROP_ORBIT_ANGLE = new("OrbitAngle");

    private static readonly DamageEffectList orphanEffects = new(VanillaDamageEffects.NO_NEUTRALIZE);

    private readonly Detector absorbDetector = new SphereDetector(ABSORB_RADIUS)
    {
        mask = EntityCollisionHelper.MASK_PROJECTILE,
        canDetectInvisible = true,
    };

    protected override void UpdateLogic(Entity entity)
    {
        base.UpdateLogic(entity);
        if (entity.Parent is not { } parent || !parent.ExistsAndAlive())
        {
            entity.Die(orphanEffects, entity);
            return;
        }

        Orbit(entity, parent);
        using var lease = ListPool<Entity>.Rent(out var detected);
        absorbDetector.DetectEntities(entity, detected);
        foreach (var projectile in detected)
            Attract(entity, projectile);
    }

    public override void PostDeath(Entity entity, DeathInfo deathInfo)
    {
        base.PostDeath(entity, deathInfo);
        if (entity.WillRemoveOnDeath(deathInfo))
            return;
        var param = entity.GetSpawnParams();
        param.SetProperty(EngineEntityProps.SIZE, entity.GetSize());
        entity.Spawn(VanillaEffectID.smoke, entity.GetCenter(), param);
        entity.Remove();
    }

    private static void Orbit(Entity entity, Entity parent)
    {
        var angle = GetOrbitAngle(entity) + ORBIT_ANGLE_SPEED;
        SetOrbitAngle(entity, angle);
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(angle));
        var center = parent.GetCenter();
        var x = center.X + ORBIT_DISTANCE * cos;
        var z = center.Z - ORBIT_DISTANCE * sin;
        entity.SetCenter(new Vector3(x, MathF.Max(center.Y, entity.Level.GetGroundY(x, z)), z));
    }

    private static void Attract(Entity entity, Entity projectile)
    {
        var velocity = projectile.Velocity;
        var direction = (velocity + (entity.Position - projectile.Position).Normalized * ABSORB_SPEED).Normalized;
        projectile.Velocity = direction * MathF.Min(velocity.Magnitude + ABSORB_SPEED, ABSORB_MAX_SPEED);
    }

    public static float GetOrbitAngle(Entity entity) => entity.GetBehaviourField(PROP_ORBIT_ANGLE);
    public static void SetOrbitAngle(Entity entity, float value) => entity.SetBehaviourField(PROP_ORBIT_ANGLE, value);
}
