/*
 * Lets the devourer roam as a ghost for a limited time. StartBlipperGhost sets timer, state, first
 * target and collision mask; GhostUpdate then moves it towards the target cell, picks a new target
 * at each arrival and lets it die when the time is up. The damage is done apart from that, in
 * PostCollision, whenever it touches somebody hostile.
 */
namespace Lumo.Vanilla.GameContent.Contraptions.Chapter4;

// The ghost goes from cell to cell and grinds whoever it touches.
public partial class Devourer
{
    public const int EVOCATION_DURATION = 450;
    public const float EVOKED_MOVE_SPEED = 4;
    public const float EVOKED_DAMAGE_MULTIPLIER = 0.05f;

    private static readonly DamageEffectList grindEffects = new(
        VanillaDamageEffects.MUTE, VanillaDamageEffects.IGNORE_ARMOR, VanillaDamageEffects.REMOVE_ON_DEATH, VanillaDamageEffects.NO_DEATH_EFFECTS);

    private readonly Detector evokedDetector = new DevourerEvokedDetector();

    public override void PostCollision(EntityCollision collision, int state)
    {
        base.PostCollision(collision, state);
        var ghost = collision.Entity;
        // The end of a contact does nothing; the other collision states grind.
        if (state == EntityCollisionHelper.STATE_EXIT || !IsBlipperGhost(ghost) || !ghost.IsHostile(collision.Other))
            return;
        // Each contact deals a twentieth of the ghost's damage, so 1000 becomes 50, as contacts
        // can follow closely on one another.
        var output = collision.Other.TakeDamage(ghost.GetDamage() * EVOKED_DAMAGE_MULTIPLIER, grindEffects, ghost);
        if (!output.HasDamageAmount())
            return;
        if (output.HasAnyFatal())
            ghost.Level.PlaySound(VanillaSoundID.blipperKill);
        // Started only when it isn't already playing, or the many contacts would pile it up.
        if (!ghost.Level.IsPlayingSound(VanillaSoundID.blipperAttack))
            ghost.Level.PlaySound(VanillaSoundID.blipperAttack);
    }

    private void StartBlipperGhost(Entity entity)
    {
        // The ghost borrows the devour timer, so its length has to be set anew.
        GetDevourTimer(entity)?.ResetTime(EVOCATION_DURATION);
        entity.State = STATE_GHOST;
        FindBlipperGhostTarget(entity);
        // Adds vulnerable hostiles to what it collides with and keeps the rest of the mask.
        // PostCollision depends on these contacts.
        entity.CollisionMaskHostile |= EntityCollisionHelper.MASK_VULNERABLE;
    }

    private void GhostUpdate(Entity entity)
    {
        var arrived = entity.MoveOrthogonally(GetTargetGridIndex(entity), EVOKED_MOVE_SPEED);
        // Brings it to ground height by at most 4 per update: 10 above gives -4, 3 above gives
        // exactly -3, so it doesn't overshoot.
        var fall = Math.Clamp(-entity.GetRelativeY(), -EVOKED_MOVE_SPEED, EVOKED_MOVE_SPEED);
        entity.Velocity = entity.Velocity with { Y = fall };
        if (arrived)
            FindBlipperGhostTarget(entity);
        // A missing timer counts as expired and ends the ghost at once.
        if (GetDevourTimer(entity).RunToExpiredOrNull())
            entity.Die(selfDamage, entity);
    }

    private void FindBlipperGhostTarget(Entity entity)
    {
        // A giant in ghost form goes before anybody else, however far away. Otherwise the nearest
        // is taken; the squared distance gives the same order without a root.
        entity.Target = entity.Level.FindFirstEntity(IsRivalGhost)
            ?? evokedDetector.DetectEntityWithTheLeast(entity, target => (target.Position - entity.Position).SqrMagnitude);
        // Without a cell to go to, the old target index stays.
        if (entity.GetChaseTargetGrid(entity.Target) is { } grid)
            SetTargetGridIndex(entity, grid.GetIndex());
    }

    // The giant can turn into the same kind of ghost, and there must be only one.
    private static bool IsRivalGhost(Entity entity) => entity.IsEntityOf(VanillaBossID.theGiant) && TheGiant.IsBlipper(entity);
}
