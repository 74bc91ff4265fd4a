/*
 * Fixes the order in which endless boards are filled: a subclass places its own contraptions, then
 * the shared furnaces and small dispensers follow. Fill is sealed, so subclasses only supply the
 * first step.
 */
namespace Lumo.Vanilla.GameContent.Puzzles;

/// <summary>A board of an endless puzzle. The more rounds are won, the fewer furnaces it has.</summary>
public abstract class IZELayout(string nsp, string name) : IZombieLayoutDefinition(nsp, name, COLUMNS)
{
    private const int COLUMNS = 5;
    private const int FURNACES = 8;
    private const int ROUNDS_PER_DISPENSER = 2;
    private const int MAX_DISPENSERS = 4;

    public sealed override void Fill(IIZombieMap map, RandomGenerator rng)
    {
        FillEndlessContraptions(map, rng);
        FillFurnaces(map, rng);
    }

    protected abstract void FillEndlessContraptions(IIZombieMap map, RandomGenerator rng);

    private static void FillFurnaces(IIZombieMap map, RandomGenerator rng)
    {
        // Integer division, then a cap: 5 rounds give 2 small dispensers and 6 furnaces, and from
        // 8 rounds on it stays at 4 and 4. The sum is 8 throughout.
        var dispensers = Math.Min(map.Rounds / ROUNDS_PER_DISPENSER, MAX_DISPENSERS);
        RandomFill(map, rng, (FURNACES - dispensers, VanillaContraptionID.furnace), (dispensers, VanillaContraptionID.smallDispenser));
    }
}
