namespace Lumo.Levels;

/// <summary>The interface to the scenery.</summary>
public sealed class AreaModelInterface(LevelController level) : ModelInterface
{
    protected override Model? GetModel() => level.GetAreaModel();
}
