/*
 * Makes the trash burst when it dies, with a slight shake, a small explosion sound and an
 * explosion effect, and picks variant numbers for it.
 */
namespace Lumo.Vanilla.GameContent.Projectiles;

[AutoEntityBehaviourDefinition(VanillaProjectileNames.lockedChestTrash)]
public class LockedChestTrash(string nsp, string name) : EntityBehaviourDefinition(nsp, name)
{
    public const int MAX_VARIANT = 20;

    public override void PostDeath(Entity entity, DeathInfo deathInfo)
    {
        base.PostDeath(entity, deathInfo);
        // A death that removes the entity outright goes without the burst.
        if (entity.WillRemoveOnDeath(deathInfo))
            return;
        entity.Level.ShakeScreen(1, 0, 1);
        entity.PlaySound(VanillaSoundID.smallExplosion);
        Explosion.Spawn(entity, entity.Position, 0f);
    }

    public static int RandomVariant(RandomGenerator rng) => rng.Next(MAX_VARIANT);
}
