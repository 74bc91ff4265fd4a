namespace Lumo.Logic.HeldItems;

/// <summary>Of place methods that act on an entity of the lawn, which twinkles while such a blueprint is held.</summary>
public interface IEntityTwinklePlaceMethod
{
    bool ShouldMakeEntityTwinkle(PlacementDefinition placement, Entity entity, EntityDefinition toPlace);
}
