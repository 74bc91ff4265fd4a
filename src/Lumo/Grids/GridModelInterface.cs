namespace Lumo.Grids;

/// <summary>The interface that a cell of the lawn has to its model.</summary>
public sealed class GridModelInterface(GridController controller) : ModelInterface
{
    protected override Model? GetModel() => controller.GetModel();
}
