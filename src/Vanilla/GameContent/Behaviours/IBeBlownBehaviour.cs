namespace Lumo.Vanilla.GameContent.Behaviours;

/// <summary>Of entities that the wind does something to.</summary>
public interface IBeBlownBehaviour
{
    void BeBlown(Entity entity, Entity source);
}
