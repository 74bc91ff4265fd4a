namespace Lumo.Logic.Entities;

/// <summary>Leaves something behind when the entity dies.</summary>
public interface IDeathEffectsBehaviour
{
    void DeathEffects(Entity entity, DeathInfo deathInfo);
}
