/*
 * Leaves ordinary shooting to ShortRangeDispenser and adds one large snowball to the evocation,
 * sent level along X at speed 3 to the side it faces.
 */
namespace Lumo.Vanilla.GameContent.Contraptions.Chapter1;

[AutoEntityBehaviourDefinition(VanillaContraptionNames.smallDispenser)]
public class SmallDispenser(string nsp, string name) : ShortRangeDispenser(nsp, name)
{
    private const float LARGE_SNOWBALL_SPEED = 3;

    protected override void OnEvoke(Entity entity)
    {
        base.OnEvoke(entity);
        entity.ShootProjectile(VanillaProjectileID.largeSnowball, new Vector3(LARGE_SNOWBALL_SPEED * entity.GetFacingX(), 0, 0));
        entity.PlaySound(VanillaSoundID.odd);
    }
}
