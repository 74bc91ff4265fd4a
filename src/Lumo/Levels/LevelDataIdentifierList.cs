namespace Lumo.Levels;

/// <summary>All mods of a game, which decide whether a saved level can go on.</summary>
public sealed class LevelDataIdentifierList
{
    public List<LevelDataIdentifier> identifiers = [];

    /// <param name="other">That of the saved level.</param>
    public LevelDataIdentifierCompareResult Compare(LevelDataIdentifierList? other)
    {
        if (other is null)
            return new([], [], [.. identifiers], false);
        LevelDataIdentifierPair[] versions =
        [
            .. from own in identifiers
               from saved in other.identifiers
               where own.spaceName == saved.spaceName && own.dataVersion != saved.dataVersion
               select new LevelDataIdentifierPair(own, saved),
        ];
        var missing = Without(other, this);
        var additional = Without(this, other);
        return new(versions, missing, additional, versions.Length + missing.Length + additional.Length == 0);
    }

    public override bool Equals(object? obj) => obj is LevelDataIdentifierList other && identifiers.SequenceEqual(other.identifiers);
    public override int GetHashCode() => identifiers.Aggregate(0, static (hash, identifier) => unchecked(hash * 31 + identifier.GetHashCode()));

    private static LevelDataIdentifier[] Without(LevelDataIdentifierList list, LevelDataIdentifierList others) =>
        [.. list.identifiers.Where(identifier => !others.identifiers.Exists(other => other.spaceName == identifier.spaceName))];
}
