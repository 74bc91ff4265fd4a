/*
 * Fires one missile from the contraption's centre at each hostile enemy, then plays a single
 * launch sound.
 */
namespace Lumo.Vanilla.GameContent.VelmoraEvents;

[VelmoraEventDefinition(VanillaVelmoraEventNames.theChariot)]
public class TheChariotEvent(string nsp, string path)
    : VelmoraEventDefinition(nsp, path, VelmoraEventDisplayNames.theChariot, VelmoraEventDescriptions.theChariot, 1)
{
    private const float SPEED = 20;

    public override void Run(Entity contraption, RandomGenerator rng)
    {
        var center = contraption.GetCenter();
        foreach (var enemy in contraption.GetHostileEnemies())
        {
            // The usual shoot parameters are copied and four fields replaced, so the rest,
            // whatever they hold, carry over; damage is doubled. Normalizing makes the speed 20 at
            // any distance.
            contraption.ShootProjectile(contraption.GetShootParams() with
            {
                projectileID = VanillaProjectileID.missile,
                position = center,
                velocity = (enemy.GetCenter() - center).Normalized * SPEED,
                damage = contraption.GetDamage() * 2,
            });
        }

        contraption.PlaySound(VanillaSoundID.missile);
    }
}
