/*
 * Lets armor behaviours answer spikes: TryDestroyBySpikes calls DestroyBySpikes only after
 * CanBeDestroyedBySpikes agreed.
 */
namespace Lumo.Vanilla.Entities;

public interface IDestroyBySpikesArmorBehaviour
{
    bool CanBeDestroyedBySpikes(Armor armor, Entity source);
    void DestroyBySpikes(Armor armor, Entity source);
}
