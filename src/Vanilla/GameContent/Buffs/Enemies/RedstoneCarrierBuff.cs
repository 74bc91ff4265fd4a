/*
 * Drops three redstones from the enemy, each tossed up with a random sideways speed.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Enemies;

[AutoBuffDefinition(VanillaBuffNames.Enemy.redstoneCarrier)]
public class RedstoneCarrierBuff(string nsp, string name) : CarrierBuff(nsp, name)
{
    private const int REDSTONES = 3;

    protected override void Drop(Entity enemy)
    {
        for (var i = 0; i < REDSTONES; i++)
        {
            var redstone = enemy.Spawn(VanillaPickupID.redstone, enemy.Position + new Vector3(0, 10, 0));
            // If the spawn gives null, the right side is not evaluated either, so its RNG is not
            // touched.
            redstone?.Velocity = new Vector3(redstone.RNG.Next(-1f, 1f), 2, 0);
        }
    }
}
