/*
 * Gives hostile enemies and the armor they wear matching buffs, then plays one sound.
 */
namespace Lumo.Vanilla.GameContent.VelmoraEvents;

[VelmoraEventDefinition(VanillaVelmoraEventNames.strength)]
public class StrengthEvent(string nsp, string path)
    : VelmoraEventDefinition(nsp, path, VelmoraEventDisplayNames.strength, VelmoraEventDescriptions.strength, 1)
{
    public override void Run(Entity contraption, RandomGenerator rng)
    {
        foreach (var enemy in contraption.GetHostileEnemies())
        {
            // The check keeps a repeated event from stacking a second buff.
            if (!enemy.HasBuff<BigTroubleBuff>())
                enemy.AddBuff<BigTroubleBuff>();
            foreach (var slot in enemy.GetActiveArmorSlots())
            {
                // Armor carries its own buff, so it is checked apart from its wearer; empty slots
                // are skipped.
                if (enemy.GetArmorAtSlot(slot) is { } armor && !armor.HasBuff<BigTroubleArmorBuff>())
                    armor.AddBuff<BigTroubleArmorBuff>();
            }
        }

        contraption.PlaySound(VanillaSoundID.growBig);
    }
}
