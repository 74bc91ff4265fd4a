namespace Lumo.Levels;

/// <summary>A mod, and how it keeps levels.</summary>
public sealed record LevelDataIdentifier
{
    public string spaceName = string.Empty;
    public int dataVersion;

    public LevelDataIdentifier()
    {
    }

    public LevelDataIdentifier(string spaceName, int dataVersion) => (this.spaceName, this.dataVersion) = (spaceName, dataVersion);

    public override int GetHashCode() => unchecked(spaceName.GetHashCode(StringComparison.Ordinal) * 31 + dataVersion);
}
