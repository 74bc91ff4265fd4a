namespace Lumo.Vanilla.GameContent.Contraptions;

/// <summary>What an entity does when the player clicks it with nothing in hand.</summary>
public abstract class EntityEmptyHandClickBehaviour(string nsp, string name) : EntityBehaviourDefinition(nsp, name), IEmptyHandClickEntity
{
    public virtual bool IsValidPointerInteraction(Entity entity, PointerInteractionData interaction) => !interaction.IsInvalidReleaseAction();
    public virtual bool CanEmptyHandClick(Entity entity) => !entity.IsAIFrozen() && entity.IsFriendlyEntity();
    public abstract void EmptyHandClick(Entity entity);
}
