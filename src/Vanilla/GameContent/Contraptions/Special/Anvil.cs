/*
 * Deals damage while falling and again on landing, then kills what holds the anvil's place.
 * PostCollision smashes a body when the moving anvil first touches it; PostContactGround smashes
 * what the detector finds at the landing spot and then clears the cells through KillInCells.
 * CanSmash is the shared gate for all of these, and smash damage grows with the speed of the fall.
 */
namespace Lumo.Vanilla.GameContent.Contraptions.Special;

/// <summary>Falls on whoever is below, friend or foe.</summary>
[AutoEntityBehaviourDefinition(VanillaContraptionNames.anvil)]
public class Anvil(string nsp, string name) : ContraptionBehaviour(nsp, name)
{
    private const float SMASH_DAMAGE = 1800;
    /// <summary>
    /// Compared with a squared length, so the slowest speed that counts is its root, about 0.00001.
    /// </summary>
    private const float ZERO_VELOCITY = 0.000000000099999994f;

    private static readonly DamageEffectList smashEffects = new(
        VanillaDamageEffects.IMPACT, VanillaDamageEffects.MUTE, VanillaDamageEffects.DAMAGE_BOTH_ARMOR_AND_BODY);
    private static readonly DamageEffectList killEffects = new(VanillaDamageEffects.IMPACT, VanillaDamageEffects.INSTA_KILL);

    private readonly Detector smashDetector = new CollisionDetector(true);

    public override void Init(Entity entity)
    {
        base.Init(entity);
        entity.CollisionMaskHostile |= EntityCollisionHelper.MASK_VULNERABLE;
        entity.CollisionMaskFriendly |= EntityCollisionHelper.MASK_VULNERABLE;
    }

    public override void PostCollision(EntityCollision collision, int state)
    {
        base.PostCollision(collision, state);
        // Only the start of a contact counts, so an anvil lying against somebody does not strike
        // again each tick.
        if (state != EntityCollisionHelper.STATE_ENTER || !collision.Collider.IsForMain())
            return;
        var anvil = collision.Entity;
        if (IsMoving(anvil.Velocity) && CanSmash(anvil, collision.Other))
            Smash(anvil, collision.OtherCollider, anvil.Velocity);
    }

    public override void PostContactGround(Entity entity, Vector3 velocity)
    {
        base.PostContactGround(entity, velocity);
        if (IsMoving(velocity))
        {
            using var lease = ListPool<IEntityCollider>.Rent(out var smashBuffer);
            smashDetector.DetectMultiple(entity, smashBuffer);
            foreach (var collider in smashBuffer)
            {
                if (CanSmash(entity, collider.Entity))
                    Smash(entity, collider, velocity);
            }
        }
        entity.PlaySound(VanillaSoundID.anvil);
        // Runs even after a landing without speed, so an occupant of the same layer dies although
        // no smash was dealt.
        KillInCells(entity);
    }

    public override bool CanEvoke(Entity entity) => false;

    public static bool CanSmash(Entity anvil, Entity other)
    {
        if (other == anvil || !other.IsVulnerableEntity())
            return false;
        if (other.IsHostile(anvil))
            return true;
        // An entity that is not hostile is hit only if it shares a grid layer with the anvil; one
        // without layers is spared.
        return anvil.GetGridLayersToTake() is { } layers && other.GetGridLayersToTake() is { } otherLayers && layers.Any(otherLayers.Contains);
    }

    private static bool IsMoving(Vector3 velocity) => velocity.SqrMagnitude >= ZERO_VELOCITY;

    /// <summary>
    /// Speed 0.5 gives 900 damage, and speed 1 or more gives the full 1800.
    /// </summary>
    private static void Smash(Entity anvil, IEntityCollider collider, Vector3 velocity) =>
        collider.TakeDamage(MathF.Min(velocity.Magnitude, 1) * SMASH_DAMAGE, smashEffects, anvil);

    private static void KillInCells(Entity anvil)
    {
        foreach (var grid in anvil.GetGridsToTake())
        {
            foreach (var layer in anvil.GetGridLayersToTake() ?? [])
            {
                if (grid?.GetLayerEntity(layer) is { } entity && CanSmash(anvil, entity))
                    entity.Die(killEffects, anvil);
            }
        }
    }
}
