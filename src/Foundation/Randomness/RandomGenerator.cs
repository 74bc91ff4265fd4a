namespace Lumo.Foundation.Randomness;

/// <summary>The seeded source of all chance in a battle. The number and order of draws decide what comes next.</summary>
public class RandomGenerator : ICloneable
{
    private readonly XORShift128 generator = new();

    /// <summary>Seeds 0 and -1 give the same sequence.</summary>
    public RandomGenerator(int seed) => generator.InitSeed(seed == 0 ? -1 : seed);

    private RandomGenerator(int x, int y, int z, int w) => generator.InitState((uint)x, (uint)y, (uint)z, (uint)w);

    /// <summary>Any whole number, negative ones included.</summary>
    public int Next() => generator.NextInt();
    public int Next(int max) => Next(0, max);

    /// <summary>From min on, without max, downwards when max is less; equal bounds give max without a draw.</summary>
    public int Next(int min, int max) => generator.NextIntRange(min, max);

    /// <summary>From 0 on, below 1.</summary>
    public float NextFloat() => generator.NextFloat();
    public float Next(float max) => Next(0, max);

    /// <summary>Above min, up to and including max. Equal bounds draw too.</summary>
    public float Next(float min, float max) => generator.NextFloatRange(min, max);

    public SerializableRNG ToSerializable() => new(generator);
    public static RandomGenerator FromSerializable(SerializableRNG saved) => new(saved.x, saved.y, saved.z, saved.w);

    /// <summary>A generator of its own that draws the same from here on.</summary>
    public object Clone() => FromSerializable(ToSerializable());
}
