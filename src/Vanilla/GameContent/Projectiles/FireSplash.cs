namespace Lumo.Vanilla.GameContent.Projectiles;

// What burning shots do to those around the one they hit.
internal static class FireSplash
{
    private const float RADIUS = 40;
    private const float DAMAGE_MULTIPLIER = 0.25f;

    public static void Splash(ProjectileHitOutput hit, DamageEffectList effects)
    {
        var projectile = hit.Projectile;
        projectile.SplashDamage(
            hit.Collider, projectile.Position, RADIUS, projectile.GetFaction(), projectile.GetDamage() * DAMAGE_MULTIPLIER, effects);
    }
}
