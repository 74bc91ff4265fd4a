namespace Lumo.Logic.HeldItems;

/// <summary>What the player holds.</summary>
public interface IHeldItemData : IHeldItemPropertyContainer
{
    int Priority { get; }
    /// <summary>The identifier of the held item's definition.</summary>
    NamespaceID Type { get; }
}
