/*
 * Hands each event of an entity to the definition's behaviours, one after another in their listed
 * order. Most hooks run through the whole list; those before damage and collision stop as soon as
 * a behaviour requests a break. Until CacheContents has looked the behaviours up, the list is
 * empty and the hooks do nothing. An exception ends the loop, so the behaviours after the one that
 * threw are not reached.
 */
namespace Lumo.Engine.Entities;

// What behaviours throw reaches whoever called the hook.
public abstract partial class EntityDefinition
{
    public void Init(Entity entity)
    {
        foreach (var behaviour in behaviours)
            behaviour.Init(entity);
    }

    public void Update(Entity entity)
    {
        foreach (var behaviour in behaviours)
            behaviour.Update(entity);
    }

    public void PreTakeDamage(DamageInput input, CallbackResult result)
    {
        foreach (var behaviour in behaviours)
        {
            // The behaviours share one result, so a later one sees what an earlier one set. If the
            // second of three requests a break, the third is not asked and the result stands as it
            // is.
            behaviour.PreTakeDamage(input, result);
            if (result.IsBreakRequested)
                break;
        }
    }

    public void PostTakeDamage(DamageOutput result)
    {
        foreach (var behaviour in behaviours)
            behaviour.PostTakeDamage(result);
    }

    /// <summary>
    /// From UpdatePhysics comes the velocity before the ground stopped the fall: landing at -3,
    /// behaviours get -3 although the entity's own Y velocity may already be 0. IsOnGround is still
    /// false at this point.
    /// </summary>
    public void PostContactGround(Entity entity, Vector3 velocity)
    {
        foreach (var behaviour in behaviours)
            behaviour.PostContactGround(entity, velocity);
    }

    /// <summary>
    /// When UpdatePhysics is the caller, IsOnGround is still true here and changes only after the
    /// behaviours and the level's triggers have run.
    /// </summary>
    public void PostLeaveGround(Entity entity)
    {
        foreach (var behaviour in behaviours)
            behaviour.PostLeaveGround(entity);
    }

    public void PreCollision(EntityCollision collision, CallbackResult result)
    {
        foreach (var behaviour in behaviours)
        {
            // The break is checked after the call, so the behaviour that requests it still has its
            // own answer counted.
            behaviour.PreCollision(collision, result);
            if (result.IsBreakRequested)
                break;
        }
    }

    /// <summary>
    /// Has no result to break on, so a behaviour cannot hide the contact from those after it.
    /// </summary>
    public void PostCollision(EntityCollision collision, int state)
    {
        foreach (var behaviour in behaviours)
            behaviour.PostCollision(collision, state);
    }

    /// <summary>Asks every behaviour: here a break only keeps the level's triggers from being asked.</summary>
    public void PreDeath(Entity entity, DeathInfo deathInfo, CallbackResult result)
    {
        foreach (var behaviour in behaviours)
            behaviour.PreDeath(entity, deathInfo, result);
    }

    public void PostDeath(Entity entity, DeathInfo deathInfo)
    {
        foreach (var behaviour in behaviours)
            behaviour.PostDeath(entity, deathInfo);
    }

    public void PostRemove(Entity entity)
    {
        foreach (var behaviour in behaviours)
            behaviour.PostRemove(entity);
    }

    public void PostEquipArmor(Entity entity, NamespaceID slot, Armor armor)
    {
        foreach (var behaviour in behaviours)
            behaviour.PostEquipArmor(entity, slot, armor);
    }

    public void PostDestroyArmor(Entity entity, NamespaceID slot, Armor armor, ArmorDestroyInfo result)
    {
        // The same result object goes to each behaviour, so a change made to it by one is seen by
        // the next.
        foreach (var behaviour in behaviours)
            behaviour.PostDestroyArmor(entity, slot, armor, result);
    }

    public void PostRemoveArmor(Entity entity, NamespaceID slot, Armor armor)
    {
        foreach (var behaviour in behaviours)
            behaviour.PostRemoveArmor(entity, slot, armor);
    }
}
