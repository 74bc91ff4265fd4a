/*
 * Builds a 5-column puzzle that is nearly all fixed. Fill lays whole columns first, then single
 * cells, and leaves only a few pieces to chance. One of its blueprints comes from the blueprint
 * IDs instead of the enemy IDs.
 */
using static Lumo.Vanilla.Identifiers.VanillaContraptionID;

namespace Lumo.Vanilla.GameContent.Puzzles;

[AutoIZombieLayoutDefinition(VanillaIZombieLayoutNames.puzzleQuillfen)]
public class PuzzleQuillfenLayout : IZombieLayoutDefinition
{
    public PuzzleQuillfenLayout(string nsp, string name) : base(nsp, name, 5) =>
        Blueprints = [VanillaEnemyID.imp, VanillaEnemyID.leatherCappedZombie, VanillaBlueprintID.ufoRed, VanillaEnemyID.ironHelmettedZombie];

    public override void Fill(IIZombieMap map, RandomGenerator rng)
    {
        FillColumn(map, 4, splitenser);
        // The five inserts below go to the same column, so each of its cells gets a pad and a
        // contraption.
        FillColumn(map, 0, gravityPad);

        Insert(map, 0, 0, furnace);
        Insert(map, 0, 1, soulFurnace);
        Insert(map, 0, 2, repeatenser);
        Insert(map, 0, 3, furnace);
        Insert(map, 0, 4, furnace);

        Insert(map, 1, 4, noteBlock);
        Insert(map, 2, 4, gunpowderBarrel);
        Insert(map, 3, 4, furnace);

        Insert(map, 1, 3, repeatenser);
        Insert(map, 2, 3, furnace);
        Insert(map, 3, 3, triplenser);

        Insert(map, 1, 1, gunpowderBarrel);
        // Shares cell (1, 1) with the barrel.
        Insert(map, 1, 1, stoneShield);
        Insert(map, 2, 1, furnace);
        Insert(map, 3, 1, repeatenser);

        // Only columns 1 to 3 of lanes 0 and 2 are unnamed above, and these counts add up to those
        // 6 cells.
        RandomFill(map, rng, (1, repeatenser), (3, triplenser), (2, furnace));
    }
}
