namespace Lumo.View.Models;

/// <summary>The interface of one model for as long as it lives.</summary>
public sealed class ModelParentInterface(Model model) : ModelInterface
{
    protected override Model GetModel() => model;
}
