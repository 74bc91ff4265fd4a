namespace Lumo.Vanilla.Contraptions;

/// <summary>Of contraptions that the player can set off.</summary>
public interface ITriggerableContraption
{
    bool CanTrigger(Entity contraption);
    void Trigger(Entity contraption);
}
