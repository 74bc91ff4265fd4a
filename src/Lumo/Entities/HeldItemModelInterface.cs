namespace Lumo.Entities;

/// <summary>The interface to what the player holds.</summary>
public sealed class HeldItemModelInterface(ILevelViewOwner level) : ModelInterface
{
    protected override Model? GetModel() => level.GetHeldItemModel();
}
