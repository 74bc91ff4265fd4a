namespace Lumo.Entities;

/// <summary>Reaches a model of an entity's view, whichever it has now.</summary>
public abstract class EntityModelInterface(EntityController controller) : ModelInterface
{
    protected EntityController Controller { get; } = controller;
}
