namespace Lumo.Levels.Blueprints;

/// <summary>The interface to the little model on a blueprint's card.</summary>
public sealed class BlueprintModelInterface(BlueprintController controller) : ModelInterface
{
    protected override Model? GetModel() => controller.GetModel();
}
