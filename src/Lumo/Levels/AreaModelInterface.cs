namespace Lumo.Levels;

/// <summary>The interface to the scenery.</summary>
public sealed class AreaModelInterface(LevelScenery scenery) : ModelInterface
{
    protected override Model? GetModel() => scenery.GetAreaModel();
}
