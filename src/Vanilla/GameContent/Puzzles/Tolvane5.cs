/*
 * Builds a 5-column puzzle with obsidian along column 4 and a mirrored set of glowstones and tesla
 * coils before it. Fill places these fixed pieces first and scatters the rest.
 */
using static Lumo.Vanilla.Identifiers.VanillaContraptionID;

namespace Lumo.Vanilla.GameContent.Puzzles;

/// <summary>One of the boards of the mausoleum's puzzle day.</summary>
[AutoIZombieLayoutDefinition(VanillaIZombieLayoutNames.tolvane5)]
public class Tolvane5 : IZombieLayoutDefinition
{
    public Tolvane5(string nsp, string name) : base(nsp, name, 5) =>
        Blueprints = [VanillaEnemyID.zombie, VanillaEnemyID.leatherCappedZombie, VanillaEnemyID.mesmerizer, VanillaEnemyID.berserker, VanillaEnemyID.dullahan];

    public override void Fill(IIZombieMap map, RandomGenerator rng)
    {
        for (var lane = 0; lane < map.Lanes; lane++)
            Insert(map, 4, lane, obsidian);
        Insert(map, 3, 0, glowstone);
        Insert(map, 3, 4, glowstone);
        Insert(map, 2, 1, teslaCoil);
        Insert(map, 2, 3, teslaCoil);
        // With five lanes, 5 obsidian, 4 mirrored pieces and these 16 make 25.
        RandomFill(map, rng, (8, furnace), (4, mineTNT), (4, spikeBlock));
    }
}
