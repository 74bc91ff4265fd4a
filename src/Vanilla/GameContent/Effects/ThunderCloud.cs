/*
 * Strikes at a random spot beneath itself on each tick of a timeout window, then tells the model
 * to stop. Strike shocks, draws the arc and spawns the explosion around one shared ground point.
 */
namespace Lumo.Vanilla.GameContent.Effects;

/// <summary>Ninety strikes in three seconds.</summary>
[AutoEntityBehaviourDefinition(VanillaEffectNames.thunderCloud)]
public class ThunderCloud(string nsp, string name) : EffectBehaviour(nsp, name)
{
    /// <summary>
    /// Both ends count: 120 down to 31 makes 90 strikes.
    /// </summary>
    private const int FIRST_STRIKE_TIMEOUT = 120;
    private const int LAST_STRIKE_TIMEOUT = 31;
    private const float SHOCK_RADIUS = 40;

    private static readonly DamageEffectList shockEffects = new(
        VanillaDamageEffects.LIGHTNING, VanillaDamageEffects.DAMAGE_BOTH_ARMOR_AND_BODY, VanillaDamageEffects.MUTE);

    public override void Update(Entity entity)
    {
        base.Update(entity);
        if (entity.Timeout is >= LAST_STRIKE_TIMEOUT and <= FIRST_STRIKE_TIMEOUT)
            Strike(entity);
        entity.SetModelProperty("Size", entity.GetScaledSize());
        entity.SetModelProperty("Stopped", entity.Timeout < LAST_STRIKE_TIMEOUT);
    }

    private static void Strike(Entity cloud)
    {
        var (rng, size, center) = (cloud.RNG, cloud.GetScaledSize(), cloud.GetCenter());
        var direction = Vector2.Right.RotateClockwise(rng.Next(0f, 360f));
        // Half the shorter side is the limit, so strikes stay within the cloud's footprint.
        var offset = direction * rng.Next(0f, MathF.Min(size.X, size.Z) * 0.5f);
        // The 2D offset lies flat: its Y becomes the world's Z.
        var above = center + new Vector3(offset.X, 0, offset.Y);
        var point = above with { Y = cloud.Level.GetGroundY(above) };
        TeslaCoil.Shock(cloud, cloud.GetDamage(), cloud.GetFaction(), SHOCK_RADIUS, point, shockEffects);
        TeslaCoil.CreateArc(cloud, above, point);
        Explosion.Spawn(cloud, point, SHOCK_RADIUS);
        // Only timeouts divisible by three go on to sound and shaking, which makes 30 of the 90
        // strikes.
        if (cloud.Timeout % 3 != 0)
            return;
        cloud.PlaySound(VanillaSoundID.thunder, rng.Next(0.75f, 1.25f), 0.4f);
        cloud.PlaySound(VanillaSoundID.smash, rng.Next(0.75f, 1.25f), 0.5f);
        cloud.Level.ShakeScreen(5, 0, 3);
    }
}
