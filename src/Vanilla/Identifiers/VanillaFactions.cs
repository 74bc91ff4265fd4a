namespace Lumo.Vanilla.Identifiers;

public static class VanillaFactions
{
    /// <summary>On nobody's side, and so against both.</summary>
    public const int NEUTRAL = 8;
    /// <summary>A pair against the rest of the world.</summary>
    public const int THE_LOVERS = 9;
}
