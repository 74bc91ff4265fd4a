namespace Lumo.Vanilla.Entities;

/// <summary>Of contraptions that can be made to explode.</summary>
public interface IExplodeContraptionBehaviour
{
    void Explode(Entity entity, float range, float damage);
}
