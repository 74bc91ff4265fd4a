namespace Lumo.Vanilla.Entities;

/// <summary>Of entities that spikes can destroy, and perhaps the spikes with them.</summary>
public interface IDestroyBySpikesEntityBehaviour
{
    bool CanBeDestroyedBySpikes(Entity entity, Entity source);
    void DestroyBySpikes(Entity entity, Entity source);
}
