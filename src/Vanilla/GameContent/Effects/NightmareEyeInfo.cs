namespace Lumo.Vanilla.GameContent.Effects;

/// <summary>One of the hundred eyes in the dark.</summary>
public sealed record NightmareEyeInfo(Vector3 position, float angle, float scale, int time)
{
    // For saves, which fill it afterwards.
    public NightmareEyeInfo() : this(Vector3.Zero, 0, 0, 0)
    {
    }
}
