namespace Lumo.Engine.Collisions;

/// <summary>What an overlap query returns: entity types by side, seen from a faction.</summary>
/// <param name="includeIgnored">Whether entities that hide from overlap queries are found too.</param>
public readonly record struct OverlapParams(int faction, int hostileMask, int friendlyMask, bool includeIgnored)
{
    public static OverlapParams Hostile(int faction, int mask, bool includeIgnored = false) => new(faction, mask, 0, includeIgnored);
    public static OverlapParams Friendly(int faction, int mask, bool includeIgnored = false) => new(faction, 0, mask, includeIgnored);
    public static OverlapParams AnyFaction(int mask, bool includeIgnored = false) => new(0, mask, mask, includeIgnored);
}
