namespace Lumo.Vanilla.Identifiers;

public static class VanillaFactions
{
    /// <summary>On nobody's side, and so against both.</summary>
    public const int NEUTRAL = 8;
}
