namespace Lumo.Vanilla.Entities;

/// <summary>Of shots that catch fire when they fly through hellfire.</summary>
public interface IHellfireIgniteBehaviour
{
    void Ignite(Entity entity, Entity hellfire, bool cursed);
}
