namespace Lumo.Logic.HeldItems;

/// <summary>What the player is about to hold.</summary>
public interface IHeldItemBuilder : IHeldItemPropertyContainer
{
    NamespaceID Type { get; }
    int Priority { get; }
    IPropertyKey[] GetPropertyKeys();
    object? GetPropertyObject(IPropertyKey key);
}
