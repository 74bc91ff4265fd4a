/*
 * Defines a board of four columns that is filled wholly at random from fixed counts.
 */
using static Lumo.Vanilla.Identifiers.VanillaContraptionID;

namespace Lumo.Vanilla.GameContent.Puzzles;

/// <summary>One of the boards of the mausoleum's puzzle day.</summary>
[AutoIZombieLayoutDefinition(VanillaIZombieLayoutNames.dispenserPunchton4)]
public class DispenserPuntchtonLayout : IZombieLayoutDefinition
{
    public DispenserPuntchtonLayout(string nsp, string name) : base(nsp, name, 4) =>
        Blueprints = [VanillaEnemyID.zombie, VanillaEnemyID.gargoyle, VanillaEnemyID.ironHelmettedZombie];

    /// <summary>
    /// 5 + 8 + 4 + 3 makes 20 pieces, one for each cell when the map has five lanes.
    /// </summary>
    public override void Fill(IIZombieMap map, RandomGenerator rng) =>
        RandomFill(map, rng, (5, dispenser), (8, furnace), (4, silvenser), (3, punchton));
}
