namespace Lumo.Logic.Options;

/// <summary>A size of the screen with its refresh rate, which is a ratio: 60000/1001 is not 60.</summary>
public readonly record struct DisplayResolution(int Width, int Height, uint RateNumerator, uint RateDenominator)
{
    public double RefreshRate => RateDenominator == 0 ? 0 : (double)RateNumerator / RateDenominator;

    public bool Equals(DisplayResolution other) => Width == other.Width && Height == other.Height && HasSameRate(other);
    public override int GetHashCode() => HashCode.Combine(Width, Height);

    private bool HasSameRate(DisplayResolution other) => RateDenominator == 0 || other.RateDenominator == 0
        ? RateDenominator == other.RateDenominator
        : (ulong)RateNumerator * other.RateDenominator == (ulong)other.RateNumerator * RateDenominator;
}
