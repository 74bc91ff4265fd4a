namespace Lumo.Logic.HeldItems;

/// <summary>Makes the entities twinkle that the item would act on.</summary>
public interface IHeldTwinkleEntityBehaviour
{
    bool ShouldMakeEntityTwinkle(Entity entity, IHeldItemData data);
}
