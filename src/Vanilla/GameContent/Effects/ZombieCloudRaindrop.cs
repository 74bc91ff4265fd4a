/*
 * Stretches with its falling speed and turns into a puddle when it hits the ground, through
 * LeaveStain, which snowflakes use too.
 */
namespace Lumo.Vanilla.GameContent.Effects;

/// <summary>Leaves a puddle.</summary>
[AutoEntityBehaviourDefinition(VanillaEffectNames.zombieCloudRaindrop)]
public class ZombieCloudRaindrop : EntityBehaviourDefinition
{
    public static readonly VanillaEntityPropertyMeta<Vector3> PROP_SCALE_MULTIPLIER = new("scale_multiplier");
    private const float FULL_LENGTH_SPEED = 10;

    public ZombieCloudRaindrop(string nsp, string name) : base(nsp, name) =>
        AddModifier(new Vector3Modifier(EngineEntityProps.DISPLAY_SCALE, NumberOperator.Multiply, PROP_SCALE_MULTIPLIER, 0));

    public override void Update(Entity entity)
    {
        base.Update(entity);
        // A speed of 4 gives 0.4 of the length, 10 or more the full length; width and depth keep
        // 1.
        entity.SetBehaviourField(PROP_SCALE_MULTIPLIER, new Vector3(1, MathF.Min(MathF.Abs(entity.Velocity.Y) / FULL_LENGTH_SPEED, 1), 1));
    }

    public override void PostContactGround(Entity entity, Vector3 velocity)
    {
        base.PostContactGround(entity, velocity);
        // Comes before the removal, as the drop is handed on as the puddle's spawner.
        LeaveStain(entity);
        entity.Remove();
    }

    internal static Entity? LeaveStain(Entity drop)
    {
        var (x, z) = (drop.Position.X, drop.Position.Z);
        // No puddle over air or water; the caller gets null.
        return drop.Level.IsAirAt(x, z) || drop.Level.IsWaterAt(x, z)
            ? null
            : WaterStain.UpdateStain(drop.Level, drop.Position with { Y = drop.GetGroundY() }, drop);
    }
}
