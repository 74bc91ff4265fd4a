/*
 * Puts an iron helmet on living enemies across the level as their main armor.
 */
namespace Lumo.Vanilla.GameContent.VelmoraEvents;

[VelmoraEventDefinition(VanillaVelmoraEventNames.hellMetal)]
public class HellMetalEvent(string nsp, string path)
    : VelmoraEventDefinition(nsp, path, VelmoraEventDisplayNames.hellMetal, VelmoraEventDescriptions.hellMetal, 1)
{
    public override void Run(Entity contraption, RandomGenerator rng)
    {
        contraption.PlaySound(VanillaSoundID.armorUp);
        // There is no faction check here, so enemies on the contraption's own side get one too.
        foreach (var enemy in contraption.Level.FindEntities(static entity => entity.Type == EntityTypes.ENEMY && entity.ExistsAndAlive()))
            enemy.EquipMainArmor(VanillaArmorID.ironHelmet);
    }
}
