/*
 * Moves by setting its velocity at each update, and stops while its Target, set by PostCollision,
 * is alive. Shots do their damage through Hurt, where a bucket, if there is one, takes the blow;
 * at zero health Die leads to PostDeath, which starts the countdown to removal.
 */
namespace Lumo.Engine.Tests.Battles;

/// <summary>Walks to the left with a bucket on its head, bites what stands in its way and may leave a coin.</summary>
public class Walker() : EntityBehaviourDefinition("test", "walking")
{
    public static readonly NamespaceID Head = new("test", "head");

    public static void Hurt(Entity walker, float amount, Entity source)
    {
        if (walker.GetArmorAtSlot(Head) is { } bucket)
        {
            bucket.Health -= amount;
            if (bucket.Health <= 0)
                bucket.Destroy();
            // The bucket takes the whole hit. With 5 health left it still absorbs all of 20, and
            // the walker loses nothing.
            return;
        }
        walker.Health -= amount;
        if (walker.Health <= 0)
            walker.Die(source);
    }

    public override void Init(Entity entity)
    {
        entity.CollisionMaskHostile = EntityCollisionHelper.MASK_PLANT;
        if (entity.RNG.Next(0, 2) == 0)
            entity.EquipArmorTo(Head, new NamespaceID("test", "bucket"));
    }

    public override void Update(Entity entity)
    {
        var pace = entity.IsDead || entity.Target.ExistsAndAlive() ? 0 : entity.GetProperty(BattleProps.SPEED);
        // Only X is replaced, so falling is left alone. A SPEED of 0.5 gives -0.75.
        entity.Velocity = entity.Velocity with { X = -1.5f * pace };
        // The countdown runs only for the dead, as && binds before ||. From 20 it removes the
        // walker at the 21st update after death.
        if (entity.IsDead && entity.Timeout-- <= 0 || entity.Position.X < 200)
            entity.Remove();
    }

    public override void PostCollision(EntityCollision collision, int state)
    {
        var (walker, plant) = (collision.Entity, collision.Other);
        if (walker.IsDead)
            return;
        walker.Target = state == EntityCollisionHelper.STATE_EXIT ? null : plant;
        plant.Health -= 0.5f;
        if (plant.Health <= 0)
            plant.Remove();
    }

    /// <summary>
    /// Once the broken bucket is off, the next hit reaches the walker itself.
    /// </summary>
    public override void PostDestroyArmor(Entity entity, NamespaceID slot, Armor armor, ArmorDestroyInfo result) => entity.RemoveArmor(slot);

    public override void PostDeath(Entity entity, DeathInfo deathInfo)
    {
        entity.Timeout = 20;
        if (entity.DropRNG.Next(0, 3) > 0)
            entity.Spawn(new NamespaceID("test", "coin"), entity.Position)!.SetParent(entity);
    }
}
