namespace Lumo.Logic.Saves;

/// <summary>An artifact as it was last chosen for a level.</summary>
public sealed record ArtifactSelectionItem
{
    public NamespaceID? id;

    public ArtifactSelectionItem()
    {
    }

    public ArtifactSelectionItem(NamespaceID? id) => this.id = id;

    public override int GetHashCode() => id?.GetHashCode() ?? 0;
}
