/*
 * Moves a planet on a flat circle around its parent by setting a velocity that leads to the next
 * point of the orbit. Angle, speed, distance and scale are fields on the entity, so whoever spawns
 * it must set the orbit. Modifiers pass the scale and the lawn flag on to the real properties. A
 * planet can itself be a parent, which is why its children decide whether it may be destroyed
 * outside the lawn.
 */
namespace Lumo.Vanilla.GameContent.Projectiles;

/// <summary>Circles its parent, and carries on alone when that is gone.</summary>
[AutoEntityBehaviourDefinition("hell_planet")]
public class HellPlanet : EntityBehaviourDefinition
{
    public static readonly VanillaEntityPropertyMeta<bool> PROP_NO_DESTROY_OUTSIDE_LAWN = new("no_destroy_outside_lawn");
    public static readonly VanillaEntityPropertyMeta<float> PROP_ORBIT_ANGLE = new("orbit_angle");
    public static readonly VanillaEntityPropertyMeta<float> PROP_ORBIT_SPEED = new("orbit_speed");
    public static readonly VanillaEntityPropertyMeta<float> PROP_ORBIT_DISTANCE = new("orbit_distance");
    public static readonly VanillaEntityPropertyMeta<Vector3> PROP_SCALE = new("scale");

    public HellPlanet(string nsp, string name) : base(nsp, name)
    {
        AddModifier(new Vector3Modifier(EngineEntityProps.DISPLAY_SCALE, NumberOperator.Multiply, PROP_SCALE, 0));
        AddModifier(new Vector3Modifier(EngineEntityProps.SCALE, NumberOperator.Multiply, PROP_SCALE, 0));
        AddModifier(new BooleanModifier(VanillaProjectileProps.NO_DESTROY_OUTSIDE_LAWN, PROP_NO_DESTROY_OUTSIDE_LAWN, 0));
    }

    public override void Update(Entity entity)
    {
        base.Update(entity);
        // Keeps nine tenths of the old scale and adds a tenth of full size: from zero it goes 0.1,
        // 0.19, 0.271 and so on towards 1.
        SetScaleMultiplier(entity, GetScaleMultiplier(entity) * 0.9f + Vector3.One * 0.1f);
        // The speed is in degrees per update, so a speed of 3 takes 120 updates for a full circle.
        // The angle advances even without a parent.
        var angle = GetOrbitAngle(entity) + GetOrbitSpeed(entity);
        SetOrbitAngle(entity, angle);
        // Once the parent is gone the velocity is no longer rewritten here, so the planet leaves
        // along its last course.
        if (entity.Parent.ExistsAndAlive())
        {
            var (sin, cos) = MathF.SinCos(float.DegreesToRadians(angle));
            // Angle 0 lies to the right of the parent, and 90 lies at negative Z.
            var orbit = new Vector3(cos, 0, -sin) * GetOrbitDistance(entity);
            // The velocity is the whole gap to the orbit point, so one update's movement closes
            // it, and the planet keeps up with a moving parent.
            entity.Velocity = entity.Parent.GetCenter() + orbit - entity.GetCenter();
        }

        // Whoever is circled must not vanish before its moons.
        SetNoDestroyOutsideLawn(entity, Array.Exists(entity.GetChildren(), static moon => moon.Exists()));
    }

    public static bool NoDestroyOutsideLawn(Entity entity) => entity.GetBehaviourField(PROP_NO_DESTROY_OUTSIDE_LAWN);
    public static void SetNoDestroyOutsideLawn(Entity entity, bool value) => entity.SetBehaviourField(PROP_NO_DESTROY_OUTSIDE_LAWN, value);
    public static float GetOrbitAngle(Entity entity) => entity.GetBehaviourField(PROP_ORBIT_ANGLE);
    public static void SetOrbitAngle(Entity entity, float value) => entity.SetBehaviourField(PROP_ORBIT_ANGLE, value);
    public static float GetOrbitSpeed(Entity entity) => entity.GetBehaviourField(PROP_ORBIT_SPEED);
    public static void SetOrbitSpeed(Entity entity, float value) => entity.SetBehaviourField(PROP_ORBIT_SPEED, value);
    public static float GetOrbitDistance(Entity entity) => entity.GetBehaviourField(PROP_ORBIT_DISTANCE);
    public static void SetOrbitDistance(Entity entity, float value) => entity.SetBehaviourField(PROP_ORBIT_DISTANCE, value);
    public static Vector3 GetScaleMultiplier(Entity entity) => entity.GetBehaviourField(PROP_SCALE);
    public static void SetScaleMultiplier(Entity entity, Vector3 value) => entity.SetBehaviourField(PROP_SCALE, value);
}
