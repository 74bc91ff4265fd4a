namespace Lumo.Logic.Saves;

/// <summary>What the player last took into a level, offered again for the next.</summary>
public class BlueprintSelection
{
    public BlueprintChooseSaveItem[]? blueprints;
    public ArtifactSelectionItem[]? artifacts;

    public BlueprintSelection()
    {
    }

    public BlueprintSelection(BlueprintChooseSaveItem[]? blueprints, ArtifactSelectionItem[]? artifacts)
    {
        this.blueprints = blueprints;
        this.artifacts = artifacts;
    }
}
