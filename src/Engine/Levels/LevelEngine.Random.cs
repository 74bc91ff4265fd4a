/*
 * Keeps the level's seven generators and saves and restores the state of each. InitRandom seeds
 * levelRandom and draws the seeds of the other six from it; later calls of CreateRNG go on drawing
 * from the same one. Either InitRandom or a restore must come first, as the fields are null until
 * then.
 */
using System.Security.Cryptography;

namespace Lumo.Engine.Levels;

// Each kind of chance has its own generator, so that none disturbs the others. How often and in which order they draw is part of a battle.
public partial class LevelEngine
{
    private RandomGenerator levelRandom = null!;
    private RandomGenerator entityRandom = null!;
    private RandomGenerator effectRandom = null!;
    private RandomGenerator roundRandom = null!;
    private RandomGenerator spawnRandom = null!;
    private RandomGenerator conveyorRandom = null!;
    private RandomGenerator miscRandom = null!;

    public int Seed { get; private set; }

    /// <summary>A generator of the caller's own.</summary>
    public RandomGenerator CreateRNG() => new(levelRandom.Next());

    /// <summary>For lanes and places of enemies.</summary>
    public RandomGenerator GetSpawnRNG() => spawnRandom;

    /// <summary>For the layouts of a puzzle's rounds.</summary>
    public RandomGenerator GetRoundRNG() => roundRandom;
    public RandomGenerator GetConveyorRNG() => conveyorRandom;

    public void InitRandom(int seed)
    {
        // Zero asks for a random seed. It is a loop because the four random bytes may themselves
        // make 0, so Seed is not 0 afterwards.
        while (seed == 0)
            seed = BitConverter.ToInt32(RandomNumberGenerator.GetBytes(sizeof(int)));
        Seed = seed;
        levelRandom = new RandomGenerator(seed);
        // Each call takes the next draw of levelRandom: the first seeds entityRandom, the sixth
        // miscRandom. Reordering these lines, or putting one between them, gives the same seed a
        // different battle.
        entityRandom = CreateRNG();
        effectRandom = CreateRNG();
        roundRandom = CreateRNG();
        spawnRandom = CreateRNG();
        conveyorRandom = CreateRNG();
        miscRandom = CreateRNG();
    }

    private void WriteRandomToSerializable(SerializableLevel seri)
    {
        seri.seed = Seed;
        seri.levelRandom = levelRandom.ToSerializable();
        seri.entityRandom = entityRandom.ToSerializable();
        seri.effectRandom = effectRandom.ToSerializable();
        seri.roundRandom = roundRandom.ToSerializable();
        seri.spawnRandom = spawnRandom.ToSerializable();
        seri.conveyorRandom = conveyorRandom.ToSerializable();
        seri.miscRandom = miscRandom.ToSerializable();
    }

    private void ReadRandomFromSerializable(SerializableLevel seri)
    {
        // Must be read before the generators, because Load falls back on it.
        Seed = seri.seed;
        levelRandom = Load(seri.levelRandom);
        entityRandom = Load(seri.entityRandom);
        effectRandom = Load(seri.effectRandom);
        roundRandom = Load(seri.roundRandom);
        spawnRandom = Load(seri.spawnRandom);
        conveyorRandom = Load(seri.conveyorRandom);
        miscRandom = Load(seri.miscRandom);

        // A generator without a saved state starts from the level's seed itself, not from a draw
        // of levelRandom.
        RandomGenerator Load(SerializableRNG? saved) => saved is null ? new RandomGenerator(Seed) : RandomGenerator.FromSerializable(saved);
    }
}
