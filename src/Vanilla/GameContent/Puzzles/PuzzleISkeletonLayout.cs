/*
 * Builds a 4-column puzzle whose middle lane gets a fixed glowstone, a tesla coil and two furnaces
 * before the rest is scattered.
 */
using static Lumo.Vanilla.Identifiers.VanillaContraptionID;

namespace Lumo.Vanilla.GameContent.Puzzles;

[AutoIZombieLayoutDefinition(VanillaIZombieLayoutNames.puzzleISkeleton)]
public class PuzzleISkeletonLayout : IZombieLayoutDefinition
{
    public PuzzleISkeletonLayout(string nsp, string name) : base(nsp, name, 4) =>
        Blueprints = [VanillaEnemyID.skeleton, VanillaEnemyID.ghost, VanillaEnemyID.necromancer, VanillaEnemyID.dullahan];

    public override void Fill(IIZombieMap map, RandomGenerator rng)
    {
        Insert(map, 3, 2, glowstone);
        RandomFillAtLane(map, 2, teslaCoil, 1, rng);
        RandomFillAtLane(map, 2, furnace, 2, rng);
        // The middle lane asks for 4 pieces, and these 16 bring the total to 20.
        RandomFill(map, rng, (2, soulFurnace), (4, mineTNT), (4, dispenser), (6, furnace));
    }
}
