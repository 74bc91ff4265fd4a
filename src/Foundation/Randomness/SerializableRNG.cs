/*
 * Holds the four state words of an XORShift128 as ints, which RandomGenerator casts back to
 * continue the sequence.
 */
namespace Lumo.Foundation.Randomness;

/// <summary>The saved state of a generator.</summary>
public class SerializableRNG
{
    public int x;
    public int y;
    public int z;
    public int w;

    public SerializableRNG()
    {
    }

    public SerializableRNG(int x, int y, int z, int w)
    {
        this.x = x;
        this.y = y;
        this.z = z;
        this.w = w;
    }

    /// <summary>
    /// The casts keep the bits, so 4294967295 is stored as -1.
    /// </summary>
    public SerializableRNG(XORShift128 generator) : this((int)generator.x, (int)generator.y, (int)generator.z, (int)generator.w)
    {
    }
}
