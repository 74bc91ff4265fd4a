namespace Lumo.Vanilla.Contraptions;

/// <summary>Of entities that do something when they are clicked with nothing in hand.</summary>
public interface IEmptyHandClickEntity
{
    bool IsValidPointerInteraction(Entity contraption, PointerInteractionData interaction);
    bool CanEmptyHandClick(Entity contraption);
    void EmptyHandClick(Entity contraption);
}
