/*
 * Carries one death from Entity.Die through PreDeath to PostDeath, after which the entity keeps it
 * until Revive clears it.
 */
namespace Lumo.Engine.Entities;

/// <summary>How an entity came to die.</summary>
public class DeathInfo
{
    public DeathInfo(Entity entity, DamageEffectList? effects, ILevelSourceReference? source, DamageResultValues? damage)
    {
        Effects = effects;
        Entity = entity;
        Source = source;
        Damage = damage;
    }

    public DeathInfo(LevelEngine level, SerializableDeathInfo seri)
    {
        // The saved form holds just an id, so the entity must already be findable in the level;
        // otherwise loading throws.
        Entity = level.FindEntityByID(seri.entityID)
            ?? throw new NullReferenceException($"Cannot find the entity with id {seri.entityID} while loading SerializableDeathInfo.");
        // Missing saved effects become an empty list, so Effects is null only for deaths built
        // without a list.
        Effects = new DamageEffectList(seri.effects ?? []);
        Source = seri.source?.ToDeserialized(level);
        Damage = seri.damage;
    }

    public DamageEffectList? Effects { get; set; }
    public Entity Entity { get; set; }
    public ILevelSourceReference? Source { get; set; }
    /// <summary>The numbers of the lethal hit, if it was one.</summary>
    public DamageResultValues? Damage { get; set; }

    public bool HasEffect(NamespaceID effect) => Effects?.HasEffect(effect) ?? false;
}
