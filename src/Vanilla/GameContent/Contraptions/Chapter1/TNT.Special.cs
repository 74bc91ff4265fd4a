/*
 * Adds the two stronger endings of a TNT explosion. Explode calls EvokedExplode for an evoked
 * entity and ChargedExplode for a charged one, and both run if both apply. ExplodeArcs only draws
 * the lightning; the damage is dealt apart from it.
 */
namespace Lumo.Vanilla.GameContent.Contraptions.Chapter1;

// Evoked it throws four more. Charged it discharges over the whole lawn.
public partial class TNT
{
    private const float FLYING_TNT_SPEED = 10;
    private const float DISCHARGE_ARC_LENGTH = 1000;
    private const int ARC_COUNT = 18;

    private static void EvokedExplode(Entity entity, float range, float damage)
    {
        foreach (var direction in (ReadOnlySpan<Vector3>)[Vector3.Right, Vector3.Back, Vector3.Left, Vector3.Forward])
        {
            var param = entity.GetShootParams();
            param.projectileID = VanillaProjectileID.flyingTnt;
            // Up is added to each side, so the TNT leaves at 45 degrees, with 10 along the ground
            // and 10 upwards.
            param.velocity = (direction + Vector3.Up) * FLYING_TNT_SPEED;
            param.pivot = VanillaEntityProps.SHOT_PIVOT_BOTTOM;
            if (entity.ShootProjectile(param) is not { } tnt)
                continue;
            tnt.SetDamage(damage);
            tnt.SetRange(range);
            // The charge is handed on, so the thrown ones can discharge as well.
            if (IsCharged(entity))
                Charge(tnt);
        }
    }

    private static void ChargedExplode(Entity entity)
    {
        ExplodeArcs(entity, entity.Position, DISCHARGE_ARC_LENGTH);
        // No range check, so distance does not protect a hostile entity. The damage is the
        // entity's own, not the value passed to Explode.
        foreach (var target in entity.Level.FindEntities(e => e.IsHostile(entity)))
        {
            target.TakeDamage(entity.GetDamage(), dischargeEffects, entity);
            if (target.IsEntityOf(VanillaBossID.frankenstein))
                Frankenstein.Paralyze(target, entity);
        }
        entity.PlaySound(VanillaSoundID.thunder);
    }

    public static void ExplodeArcs(Entity entity, Vector3 position, float arcLength)
    {
        for (var i = 0; i < ARC_COUNT; i++)
        {
            // Steps of 20 degrees close the circle with 18 arcs. The first points along positive
            // Z, the tenth along negative Z.
            var (sin, cos) = MathF.SinCos(float.DegreesToRadians(360f / ARC_COUNT * i));
            if (entity.Spawn(VanillaEffectID.electricArc, position) is not { } arc)
                continue;
            ElectricArc.Connect(arc, position + new Vector3(sin, 0, cos) * arcLength);
            ElectricArc.UpdateArc(arc);
        }
    }
}
