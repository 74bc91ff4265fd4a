namespace Lumo.Foundation.Randomness;

/// <summary>Marsaglia's xorshift generator with 128 bits of state. Each draw takes one step; what draws nothing says so.</summary>
public class XORShift128
{
    public const uint MT19937 = 1812433253;

    public uint x;
    public uint y;
    public uint z;
    public uint w;

    public void InitSeed(int seed)
    {
        x = (uint)seed;
        y = x * MT19937 + 1;
        z = y * MT19937 + 1;
        w = z * MT19937 + 1;
    }

    public void InitState(uint x, uint y, uint z, uint w)
    {
        this.x = x;
        this.y = y;
        this.z = z;
        this.w = w;
    }

    public uint NextUInt() => XORShift();
    public int NextInt() => (int)XORShift();

    /// <summary>Below max; 0 without a draw when max is 0.</summary>
    public uint NextUIntMax(uint max) => max == 0 ? 0 : XORShift() % max;

    /// <summary>From min on, without max; equal bounds give min without a draw.</summary>
    public uint NextUIntRange(uint min, uint max)
    {
        if (min == max)
            return min;
        var value = XORShift();
        return max > min ? min + value % (max - min) : min - value % (min - max);
    }

    /// <summary>Any number of smaller magnitude than max, negative ones included.</summary>
    public int NextIntMax(int max)
    {
        var value = (int)XORShift();
        return max switch
        {
            0 => value,
            // The one division that overflows is by -1.
            -1 => 0,
            _ => value % max,
        };
    }

    /// <summary>From min on, without max, downwards when max is less; equal bounds give max without a draw.</summary>
    public int NextIntRange(int min, int max)
    {
        if (min == max)
            return max;
        var offset = (int)(XORShift() % Math.Abs((long)max - min));
        return max > min ? min + offset : min - offset;
    }

    /// <summary>A multiple of 2^-23 from 0 on, below 1.</summary>
    public float NextFloat() => (XORShift() << 9) * (1 / 4294967296f);

    /// <summary>Above min, up to and including max. Equal bounds draw too.</summary>
    public float NextFloatRange(float min, float max) => (min - max) * NextFloat() + max;

    private uint XORShift()
    {
        var t = x ^ (x << 11);
        t ^= t >> 8;
        x = y;
        y = z;
        z = w;
        w = t ^ w ^ (w >> 19);
        return w;
    }
}
