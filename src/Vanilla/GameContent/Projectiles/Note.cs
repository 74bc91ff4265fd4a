/*
 * Runs a cycle between hits and recharges. A hit turns the note back, takes 1 from its damage and
 * clears NoteCharged; touching its parent note block then restores the damage, sets NoteCharged
 * and sends it out again. HitProtected refuses further hits until the next Update. DamageGrowth
 * multiplies the damage and climbs again after each launch, and the drawn size follows the damage.
 */
namespace Lumo.Vanilla.GameContent.Projectiles;

/// <summary>Bounces between its note block and the enemies, a little weaker each time, until the block plays it again.</summary>
[AutoEntityBehaviourDefinition(VanillaProjectileNames.note)]
public class Note : EntityBehaviourDefinition
{
    public const float MIN_GROWTH = 0.1f;
    public const float MAX_GROWTH = 1;
    /// <summary>
    /// Each update closes a quarter of the gap to MAX_GROWTH: 0.1 becomes 0.325, then about 0.494.
    /// </summary>
    public const float GROWTH_LERP_T = 0.25f;

    public static readonly VanillaEntityPropertyMeta<Vector3> PROP_DISPLAY_SCALE_MULTIPLIER = new("DisplayScaleMultiplier");
    public static readonly VanillaEntityPropertyMeta<bool> PROP_HIT_PROTECTED = new("HitProtected");
    public static readonly VanillaEntityPropertyMeta<bool> PROP_NOTE_CHARGED = new("NoteCharged");
    public static readonly VanillaEntityPropertyMeta<float> PROP_DAMAGE_GROWTH = new("DamageGrowth");

    private const int REFLECTED_TIMEOUT = 900;
    private const float MAX_DISPLAY_SCALE = 5;

    public Note(string nsp, string name) : base(nsp, name)
    {
        // The modifiers multiply the properties by behaviour fields, so the methods below change
        // only the fields and need not work growth or scale into the properties themselves.
        AddModifier(new Vector3Modifier(EngineEntityProps.DISPLAY_SCALE, NumberOperator.Multiply, PROP_DISPLAY_SCALE_MULTIPLIER, 0));
        AddModifier(new Vector3Modifier(LogicEntityProps.SHADOW_SCALE, NumberOperator.Multiply, PROP_DISPLAY_SCALE_MULTIPLIER, 0));
        AddModifier(new FloatModifier(VanillaEntityProps.DAMAGE, NumberOperator.Multiply, PROP_DAMAGE_GROWTH, 0));
        // Runs at FIRST so that a protected note refuses the hit ahead of handlers with later
        // priorities.
        AddTrigger(VanillaLevelCallbacks.PRE_PROJECTILE_HIT, PreProjectileHit, Priorities.FIRST);
        AddTrigger(VanillaLevelCallbacks.POST_PROJECTILE_HIT, PostProjectileHit, Priorities.LATE);
    }

    public override void Init(Entity entity)
    {
        base.Init(entity);
        // Recharging depends on a collision with the friendly note block, so the friendly mask has
        // to take in plants.
        entity.CollisionMaskFriendly |= EntityCollisionHelper.MASK_PLANT;
        SetDamageGrowth(entity, MIN_GROWTH);
    }

    public override void Update(Entity entity)
    {
        base.Update(entity);
        var fullDamage = entity.Definition.GetProperty(VanillaEntityProps.DAMAGE);
        // The square root makes the drawn area, not the width, follow the damage. Full damage
        // gives about 0.71, twice that gives 1, and the cap of 5 is reached at fifty times. A
        // definition without damage gets 1, which also avoids dividing by zero.
        var scale = fullDamage > 0 ? MathF.Min(MathF.Sqrt(0.5f * MathF.Max(entity.GetDamage(), 0) / fullDamage), MAX_DISPLAY_SCALE) : 1;
        entity.SetBehaviourField(PROP_DISPLAY_SCALE_MULTIPLIER, Vector3.One * scale);
        // Ends the protection set by the last hit, which therefore lasts until the note's next
        // update.
        SetHitProtected(entity, false);
        var growth = GetDamageGrowth(entity);
        SetDamageGrowth(entity, Math.Clamp(growth + (MAX_GROWTH - growth) * GROWTH_LERP_T, MIN_GROWTH, MAX_GROWTH));
    }

    public override void PostCollision(EntityCollision collision, int state)
    {
        base.PostCollision(collision, state);
        var (note, block) = (collision.Entity, collision.Other);
        // The charged check stops the block from playing the same note again on every collision
        // report while the two still overlap.
        if (state == EntityCollisionHelper.STATE_EXIT || IsNoteCharged(note) || !block.IsEntityOf(VanillaContraptionID.noteBlock))
            return;
        // Only the main collider of the very block that is the note's parent will do, and only
        // while both are on the same side.
        if (collision.OtherCollider.IsMainCollider() && note.Parent == block && note.IsFriendly(block))
            Recharge(note, block);
    }

    /// <summary>Back along the lane, at full speed.</summary>
    public static void Reflect(Entity note, IEntityCollider collider)
    {
        var speed = note.Velocity.Magnitude;
        var x = collider.GetBoundingBox().Center.X;
        var bounds = note.GetBounds();
        // Turns only for a collider that is not yet behind the note. Flying right with its left
        // edge at 100, it turns for a centre at 120 but flies on for one at 90. Any speed in
        // height or depth is folded into the new X speed.
        if (note.Velocity.X > 0 && x >= bounds.Min.X)
            note.Velocity = Vector3.Left * speed;
        else if (note.Velocity.X <= 0 && x <= bounds.Max.X)
            note.Velocity = Vector3.Right * speed;
    }

    private static void Recharge(Entity note, Entity block)
    {
        // Full damage comes back at once, but growth starts over, so the note leaves the block
        // weak and strengthens on its way.
        note.SetDamage(block.GetDamage());
        SetDamageGrowth(note, MIN_GROWTH);
        note.Velocity = block.GetFacingDirection() * block.GetShotVelocity().Magnitude;
        SetNoteCharged(note, true);
        SetHitProtected(note, false);
        // UnitCollide puts every collider it hits on the ignored list; one still there from the
        // last trip could not be hit on this one.
        note.ClearIgnoredProjectileColliders();
        NoteBlock.ResetNoteTimeout(block, note);
        block.TriggerAnimation("Shoot");
        NoteBlock.PlayHarpSound(block);
    }

    private void PreProjectileHit(VanillaLevelCallbacks.PreProjectileHitParams param, CallbackResult result)
    {
        // A false result makes UnitCollide stop before any damage is dealt.
        if (param.hit.Projectile.HasBehaviour(this) && IsHitProtected(param.hit.Projectile))
            result.SetFinalValue(false);
    }

    private void PostProjectileHit(VanillaLevelCallbacks.PostProjectileHitParams param, CallbackResult result)
    {
        var note = param.hit.Projectile;
        if (!note.HasBehaviour(this))
            return;
        Reflect(note, param.hit.Collider);
        // Without this a note overlapping several colliders could spend its damage on all of them
        // before its next update.
        SetHitProtected(note, true);
        SetNoteCharged(note, false);
        var damage = note.GetProperty(VanillaEntityProps.DAMAGE, true) - 1;
        note.SetDamage(damage);
        // A note that had 1 damage left drops to 0 here and is gone.
        if (damage <= 0)
            note.Remove();
        // Replaces the time left instead of adding to it, so each hit gives the note a fresh 900
        // to get back to its block.
        note.Timeout = REFLECTED_TIMEOUT;
    }

    public static bool IsHitProtected(Entity entity) => entity.GetBehaviourField(PROP_HIT_PROTECTED);
    public static void SetHitProtected(Entity entity, bool value) => entity.SetBehaviourField(PROP_HIT_PROTECTED, value);
    public static bool IsNoteCharged(Entity entity) => entity.GetBehaviourField(PROP_NOTE_CHARGED);
    public static void SetNoteCharged(Entity entity, bool value) => entity.SetBehaviourField(PROP_NOTE_CHARGED, value);
    public static float GetDamageGrowth(Entity entity) => entity.GetBehaviourField(PROP_DAMAGE_GROWTH);
    public static void SetDamageGrowth(Entity entity, float value) => entity.SetBehaviourField(PROP_DAMAGE_GROWTH, value);
}
