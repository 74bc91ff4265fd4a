/*
 * Builds a fixed board, the same each time, with two contraptions in each lane.
 */
using static Lumo.Vanilla.Identifiers.VanillaContraptionID;

namespace Lumo.Vanilla.GameContent.Puzzles;

[AutoIZombieLayoutDefinition(VanillaIZombieLayoutNames.iZombieDebug)]
public class IZombieDebugLayout : IZombieLayoutDefinition
{
    public IZombieDebugLayout(string nsp, string name) : base(nsp, name, 4) => Blueprints = [VanillaEnemyID.imp, spikeBlock, smallDispenser];

    public override void Fill(IIZombieMap map, RandomGenerator rng)
    {
        // Columns 0 and 1 stay empty. The same two contraptions are also listed among the
        // Blueprints, beside the imp.
        for (var lane = 0; lane < map.Lanes; lane++)
        {
            Insert(map, 2, lane, spikeBlock);
            Insert(map, 3, lane, smallDispenser);
        }
    }
}
