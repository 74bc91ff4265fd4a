namespace Lumo.Entities;

/// <summary>The interface that an entity has to its own model.</summary>
public sealed class BodyModelInterface(EntityController controller) : EntityModelInterface(controller)
{
    protected override Model? GetModel() => Controller.Model;
}
