/*
 * Punches enemies that come into reach, then stays broken until its palm has grown back. The state
 * in entity.State and one shared timer drive everything: AttackUpdate goes from idle to punch to
 * broken and back, while EvokedUpdate goes from idle to a long punch and back without breaking.
 * OnEvoke switches to the second cycle by resetting both state and timer, and the end of that
 * cycle clears the evoked flag. UpdateLogic only turns state, extension and timer into animation
 * values.
 */
namespace Lumo.Vanilla.GameContent.Contraptions.Chapter1;

/// <summary>One punch, then twenty seconds to grow a new palm.</summary>
[AutoEntityBehaviourDefinition(VanillaContraptionNames.punchton)]
public class Punchton(string nsp, string name) : ContraptionBehaviour(nsp, name)
{
    public const int STATE_IDLE = 0;
    public const int STATE_PUNCH = 10000;
    public const int STATE_BROKEN = 10001;
    public const int RESTORE_TIME = 600;
    public const float EVOKED_DAMAGE_MULTIPLIER = 5;

    public static readonly NamespaceID ID = VanillaContraptionID.punchton;
    public static readonly VanillaEntityPropertyMeta<float> PROP_ARM_EXTENSION = new("ArmExtension");
    public static readonly VanillaEntityPropertyMeta<FrameTimer> PROP_STATE_TIMER = new("StateTimer");

    /// <summary>
    /// Serves three waits: how long the arm stays out in a normal punch, the wind-up before a long
    /// one, and how long the long one lasts.
    /// </summary>
    private const int PUNCH_TIME = 30;
    private const float LONG_PUNCH_EXTENSION = 1400;
    private const float KNOCKBACK = 20;
    /// <summary>
    /// Negative, so the lost palm flies back against the facing direction.
    /// </summary>
    private const float PALM_SPEED = -5;

    private static readonly DamageEffectList punchEffects = new(VanillaDamageEffects.IGNORE_ARMOR, VanillaDamageEffects.IMPACT, VanillaDamageEffects.MUTE);

    private readonly Detector detector = new PunchtonDetector();
    /// <summary>
    /// The detector that starts a punch lacks the invisible flag and this one has it, so an
    /// invisible enemy does not set off a punch but can be hit by one.
    /// </summary>
    private readonly Detector punchDetector = new PunchtonDetector(true) { canDetectInvisible = true };
    private readonly Detector evokedDetector = new PunchtonDetector(true) { canDetectInvisible = true, infiniteRange = true };

    public override void Init(Entity entity)
    {
        base.Init(entity);
        SetStateTimer(entity, new FrameTimer());
    }

    protected override void UpdateAI(Entity entity)
    {
        base.UpdateAI(entity);
        // Without a timer neither cycle can advance, so the entity does nothing.
        if (GetStateTimer(entity) is not { } timer)
            return;
        if (entity.IsEvoked())
            EvokedUpdate(entity, timer);
        else
            AttackUpdate(entity, timer);
    }

    protected override void UpdateLogic(Entity entity)
    {
        base.UpdateLogic(entity);
        entity.SetAnimationInt("ArmState", GetArmState(entity));
        entity.SetAnimationFloat("Extension", GetArmExtension(entity));
        entity.SetAnimationFloat("FixBlend", GetArmFixBlend(entity));
    }

    protected override void OnEvoke(Entity entity)
    {
        base.OnEvoke(entity);
        GetStateTimer(entity)?.ResetTime(PUNCH_TIME);
        // Evoking cuts any state short, a broken one included, so it also skips the rest of the
        // regrowth. EvokedUpdate has no case for the broken state and would hang there without
        // this.
        entity.State = STATE_IDLE;
        entity.SetEvoked(true);
    }

    public void Punch(Entity entity)
    {
        entity.PlaySound(VanillaSoundID.impact);
        using var lease = ListPool<IEntityCollider>.Rent(out var detectBuffer);
        punchDetector.DetectMultiple(entity, detectBuffer);
        foreach (var collider in detectBuffer)
        {
            collider.TakeDamage(entity.GetDamage(), punchEffects, entity);
            var target = collider.Entity;
            // Every detected collider takes damage, but only the main collider of an enemy gets
            // the push and the achievement check, so hits on other parts do not add more
            // knockback.
            if (!collider.IsForMain() || target.Type != EntityTypes.ENEMY)
                continue;
            target.Velocity += entity.GetFacingDirection() * (KNOCKBACK * target.GetStrongKnockbackMultiplier());
            CheckAchievement(target);
        }
    }

    public void LongPunch(Entity entity)
    {
        entity.PlaySound(VanillaSoundID.impact);
        using var lease = ListPool<IEntityCollider>.Rent(out var detectBuffer);
        evokedDetector.DetectMultiple(entity, detectBuffer);
        foreach (var collider in detectBuffer)
        {
            collider.TakeDamage(entity.GetDamage() * EVOKED_DAMAGE_MULTIPLIER, punchEffects, entity);
            var target = collider.Entity;
            // Only X changes, to the border chosen by the facing, so the enemy keeps its lane and
            // height. An enemy found through several colliders is simply put on the same X again.
            if (target.Type == EntityTypes.ENEMY)
                target.Position = target.Position with { X = LevelPositions.GetBorderX(!entity.IsFacingLeft()) };
        }
    }

    /// <summary>Two fists for one enemy within half a second.</summary>
    public void CheckAchievement(Entity enemy)
    {
        // The first punch leaves a marker buff, and a punch that finds it still there unlocks the
        // achievement. In I, Zombie levels it always stops at the marker.
        if (!enemy.HasBuff<PunchtonAchievementBuff>() || enemy.Level.IsIZombie())
        {
            enemy.AddBuff<PunchtonAchievementBuff>();
            return;
        }
        Global.Saves.UnlockAndSave(VanillaUnlockID.doubleTrouble);
    }

    private void AttackUpdate(Entity entity, FrameTimer timer)
    {
        switch (entity.State)
        {
            case STATE_IDLE:
                StretchArm(entity, 0);
                if (!detector.DetectExists(entity))
                    break;
                // The timer is set before the state changes, because the punch state only counts
                // down what it finds there. Damage is dealt at once, while the arm is still
                // stretching out.
                timer.ResetTime(PUNCH_TIME);
                entity.State = STATE_PUNCH;
                Punch(entity);
                break;
            case STATE_PUNCH:
                StretchArm(entity, entity.GetRange());
                if (!timer.RunToExpired())
                    break;
                timer.ResetTime(RESTORE_TIME);
                entity.State = STATE_BROKEN;
                // The palm is spawned where the arm ends now, so this has to come before the
                // broken state starts pulling the arm in.
                LosePalm(entity);
                break;
            case STATE_BROKEN:
                StretchArm(entity, 0);
                if (!timer.RunToExpired())
                    break;
                timer.Reset();
                entity.State = STATE_IDLE;
                break;
        }
    }

    private void EvokedUpdate(Entity entity, FrameTimer timer)
    {
        switch (entity.State)
        {
            case STATE_IDLE:
                StretchArm(entity, 0);
                // OnEvoke has loaded the timer with 30 frames, so this is the wind-up before the
                // blow.
                if (!timer.RunToExpired())
                    break;
                LongPunch(entity);
                timer.ResetTime(PUNCH_TIME);
                entity.State = STATE_PUNCH;
                break;
            case STATE_PUNCH:
                StretchArm(entity, LONG_PUNCH_EXTENSION);
                if (!timer.RunToExpired())
                    break;
                timer.Reset();
                entity.State = STATE_IDLE;
                // Idle is set together with the flag, so the next update goes on in AttackUpdate
                // with the palm intact and can punch at once.
                entity.SetEvoked(false);
                break;
        }
    }

    /// <summary>
    /// Covers half the remaining way on each call, so the arm starts fast and eases in. From 0
    /// towards 1400 it passes 700, 1050 and 1225.
    /// </summary>
    private static void StretchArm(Entity entity, float length) => SetArmExtension(entity, (GetArmExtension(entity) + length) * 0.5f);

    private static void LosePalm(Entity entity)
    {
        var facing = entity.GetFacingDirection();
        if (entity.Spawn(VanillaEffectID.brokenArmor, entity.Position + facing * GetArmExtension(entity)) is not { } palm)
            return;
        palm.Velocity = facing * PALM_SPEED;
        palm.SetDisplayScale(entity.GetDisplayScale());
        palm.ChangeModel(VanillaModelID.pistonPalm);
    }

    public static int GetArmState(Entity entity) => entity.State switch
    {
        STATE_IDLE when entity.IsEvoked() => 2,
        STATE_BROKEN => 1,
        _ => 0,
    };

    /// <summary>
    /// Rises from 0 to 1 while the palm regrows and is 1 in the other states. A missing timer
    /// counts as no progress.
    /// </summary>
    public static float GetArmFixBlend(Entity entity) => entity.State == STATE_BROKEN ? GetStateTimer(entity)?.GetPassedPercentage() ?? 0 : 1;
    public static float GetArmExtension(Entity entity) => entity.GetBehaviourField(ID, PROP_ARM_EXTENSION);
    public static void SetArmExtension(Entity entity, float value) => entity.SetBehaviourField(ID, PROP_ARM_EXTENSION, value);
    public static FrameTimer? GetStateTimer(Entity entity) => entity.GetBehaviourField(ID, PROP_STATE_TIMER);
    public static void SetStateTimer(Entity entity, FrameTimer? timer) => entity.SetBehaviourField(ID, PROP_STATE_TIMER, timer);
}
