/*
 * Fires the usual dropper shot or, one time in four, a boulder of double damage. Shoot builds that
 * boulder with ModifyEvocationShot, so a change there affects random boulders too.
 */
namespace Lumo.Vanilla.GameContent.Contraptions.Chapter2;

/// <summary>One shot in four is a boulder.</summary>
[AutoEntityBehaviourDefinition(VanillaContraptionNames.stoneDropper)]
public class StoneDropper(string nsp, string name) : DropperFamily(nsp, name)
{
    private const int BOULDER_CHANCE = 4;
    private const float BOULDER_DAMAGE_MULTIPLIER = 2;

    public override Entity? Shoot(Entity entity)
    {
        // Next(4) yields 0 to 3, and 0 alone leads to the boulder.
        if (entity.RNG.Next(BOULDER_CHANCE) != 0)
            return base.Shoot(entity);
        var param = entity.GetShootParams();
        ModifyEvocationShot(entity, ref param);
        return entity.ShootProjectile(param);
    }

    protected override Detector GetDetector() => new DispenserDetector { ignoreHighEnemy = true, projectileID = VanillaProjectileID.boulder };

    protected override void ModifyEvocationShot(Entity entity, ref ShootParams param)
    {
        param.projectileID = VanillaProjectileID.boulder;
        // Computed from the entity's damage, replacing what param held.
        param.damage = entity.GetDamage() * BOULDER_DAMAGE_MULTIPLIER;
    }
}
