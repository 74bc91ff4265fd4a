namespace Lumo.Vanilla.Pickups;

/// <summary>Of pickups that do something when they are collected.</summary>
public interface ICollectBehaviour
{
    bool CanAutoCollect(Entity pickup);
    bool CanCollect(Entity pickup);
    void PostCollect(Entity pickup);
}
