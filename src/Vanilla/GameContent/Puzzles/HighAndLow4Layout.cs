/*
 * Defines a board of four columns, filled at random from fixed counts.
 */
using static Lumo.Vanilla.Identifiers.VanillaContraptionID;

namespace Lumo.Vanilla.GameContent.Puzzles;

/// <summary>One of the boards of the mausoleum's puzzle day.</summary>
[AutoIZombieLayoutDefinition(VanillaIZombieLayoutNames.highAndLow4)]
public class HighAndLow4Layout : IZombieLayoutDefinition
{
    public HighAndLow4Layout(string nsp, string name) : base(nsp, name, 4) =>
        Blueprints = [VanillaEnemyID.zombie, VanillaEnemyID.leatherCappedZombie, VanillaEnemyID.ghast, VanillaEnemyID.caveSpider];

    /// <summary>
    /// 24 pieces for the 20 cells of a five-lane map: the 4 gravity pads share cells with others,
    /// and the remaining 20 fill the board.
    /// </summary>
    public override void Fill(IIZombieMap map, RandomGenerator rng) =>
        RandomFill(map, rng, (8, furnace), (3, pistenser), (2, spikeBlock), (7, dispenser), (4, gravityPad));
}
