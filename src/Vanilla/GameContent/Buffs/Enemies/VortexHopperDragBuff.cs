/*
 * Moves a dead body round a stored center, 16 degrees per update, on a circle that shrinks by 3
 * each time down to 20. Nothing here sets the center, radius or angle, so whoever adds the buff
 * must. A bearer that is still alive loses the buff at the end of the update.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Enemies;

/// <summary>A drowned body circles down into the whirl.</summary>
[AutoBuffDefinition(VanillaBuffNames.Enemy.vortexHopperDrag)]
public class VortexHopperDragBuff(string nsp, string name) : BuffDefinition(nsp, name)
{
    public static readonly VanillaBuffPropertyMeta<Vector3> PROP_CENTER = new("Center");
    public static readonly VanillaBuffPropertyMeta<float> PROP_RADIUS = new("Radius");
    public static readonly VanillaBuffPropertyMeta<float> PROP_ANGLE = new("Angle");

    private const float ANGLE_SPEED = 16;
    private const float RADIUS_SPEED = 3;
    private const float MIN_RADIUS = 20;

    public override void PostUpdate(Buff buff)
    {
        base.PostUpdate(buff);
        if (buff.GetEntity() is not { } entity)
            return;
        // Wraps at a full turn: 350 plus 16 becomes 6.
        var angle = (buff.GetProperty(PROP_ANGLE) + ANGLE_SPEED) % 360;
        var radius = buff.GetProperty(PROP_RADIUS);
        var center = buff.GetProperty(PROP_CENTER);
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(angle));
        var x = center.X + cos * radius;
        var z = center.Z + sin * radius;
        var position = entity.Position;
        // X and Z are tested separately, each against the other's present value. At the water's
        // edge the body can still move along one axis instead of being dragged onto land.
        entity.Position = new Vector3(
            buff.Level.IsWaterAt(x, position.Z) ? x : position.X, position.Y, buff.Level.IsWaterAt(position.X, z) ? z : position.Z);
        buff.SetProperty(PROP_ANGLE, angle);
        // A radius of 50 reaches 20 after ten updates. One that starts below 20 is raised to it.
        buff.SetProperty(PROP_RADIUS, MathF.Max(radius - RADIUS_SPEED, MIN_RADIUS));
        if (!entity.IsDead)
            buff.Remove();
    }
}
