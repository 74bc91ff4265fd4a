/*
 * Runs an archer whose bow is an integer power between 0 and BOW_POWER_MAX. UpdateAI looks for a
 * target, the state behaviour turns a living target into the ranged attack state, and that state
 * decides whether the bow is pulled or slackened. The fired flag splits the attack in two: pulling
 * up to the shot, then letting the string return to 0. UpdateLogic shows both values on the model.
 */
namespace Lumo.Vanilla.GameContent.Enemies;

/// <summary>An archer: it stops and draws as soon as something stands in its lane.</summary>
[AutoEntityBehaviourDefinition(VanillaEnemyNames.skeleton)]
public class Skeleton(string nsp, string name) : AIEntityBehaviour(nsp, name)
{
    public const int STATE_WALK = LogicEnemyStates.WALK;
    public const int STATE_RANGED_ATTACK = LogicEnemyStates.RANGED_ATTACK;
    /// <summary>
    /// Added per update at attack speed 1: 100 updates to draw fully, then 10 at the restore speed,
    /// so one arrow every 110 updates.
    /// </summary>
    public const int BOW_POWER_PULL_SPEED = 100;
    public const int BOW_POWER_RESTORE_SPEED = 1000;
    public const int BOW_POWER_MAX = 10000;

    public static readonly VanillaEntityPropertyMeta<bool> PROP_BOW_FIRED = new("bowFired");
    public static readonly VanillaEntityPropertyMeta<int> PROP_BOW_POWER = new("bowPower");
    public static readonly VanillaEntityPropertyMeta<bool> PROP_FLAME = new("flame");

    private static readonly Detector detector = new DispenserDetector { ignoreLowEnemy = true, ignoreHighEnemy = true };

    protected override void UpdateAI(Entity entity)
    {
        base.UpdateAI(entity);
        var level = entity.Level;
        // It takes no target until it has reached the last column, so it does not shoot from
        // beyond the lawn's edge.
        var onLawn = entity.Position.X <= level.GetEntityColumnX(level.GetMaxColumnCount() - 1);
        entity.Target = onLawn ? detector.Detect(entity)?.Entity : null;
        if (entity.State == STATE_RANGED_ATTACK)
            PullBow(entity);
        else
            SlackenBow(entity);
    }

    protected override void UpdateLogic(Entity entity)
    {
        base.UpdateLogic(entity);
        // Eases the draw: at power 5000 the slack is 0.5 and the blend 0.75, so the bow bends fast
        // at first and slowly near the end. The float cast avoids an integer division.
        var slack = 1 - GetBowPower(entity) / (float)BOW_POWER_MAX;
        entity.SetAnimationFloat("BowBlend", 1 - slack * slack);
        entity.SetAnimationBool("ArrowVisible", !GetBowFired(entity));
    }

    private static void PullBow(Entity entity)
    {
        var speed = entity.GetAttackSpeed();
        var power = GetBowPower(entity);
        if (GetBowFired(entity))
        {
            // The cast drops fractions of a step, and the clamp to 0 makes the equality test below
            // certain to be met.
            power = Math.Max(power - (int)(speed * BOW_POWER_RESTORE_SPEED), 0);
            if (power == 0)
                SetBowFired(entity, false);
        }
        else
        {
            power = Math.Min(power + (int)(speed * BOW_POWER_PULL_SPEED), BOW_POWER_MAX);
            if (power == BOW_POWER_MAX)
            {
                // Fired stays set until the power is back at 0, which hides the arrow and allows
                // one shot per draw.
                SetBowFired(entity, true);
                ShootArrow(entity);
            }
        }

        SetBowPower(entity, power);
    }

    private static void SlackenBow(Entity entity)
    {
        // Losing the target drops the shot: the arrow shows again and the power sinks to 0. A new
        // target found before that resumes the draw from what is left.
        SetBowFired(entity, false);
        var power = GetBowPower(entity);
        if (power > 0)
            SetBowPower(entity, Math.Max(power - (int)(entity.GetAttackSpeed() * BOW_POWER_RESTORE_SPEED), 0));
    }

    private static void ShootArrow(Entity entity)
    {
        // Shooting may yield no projectile, and then there is nothing to ignite.
        if (entity.ShootProjectile() is { } arrow && IsArrowFlame(entity))
            arrow.HellfireIgnite(entity, false);
    }

    public static int GetBowPower(Entity entity) => entity.GetBehaviourField(PROP_BOW_POWER);
    public static void SetBowPower(Entity entity, int value) => entity.SetBehaviourField(PROP_BOW_POWER, value);
    public static bool GetBowFired(Entity entity) => entity.GetBehaviourField(PROP_BOW_FIRED);
    public static void SetBowFired(Entity entity, bool value) => entity.SetBehaviourField(PROP_BOW_FIRED, value);
    public static bool IsArrowFlame(Entity entity) => entity.GetBehaviourField(PROP_FLAME);
    public static void SetArrowFlame(Entity entity, bool value) => entity.SetBehaviourField(PROP_FLAME, value);
}

/// <summary>
/// The target is checked afresh here, so one that has died since UpdateAI chose it no longer holds
/// the archer in the attack.
/// </summary>
[AutoEntityBehaviourDefinition("skeleton/state")]
public class Skeleton_StateBehaviour(string nsp, string name) : EnemyStateBehaviour(nsp, name)
{
    protected override int GetActiveState(Entity enemy) =>
        enemy.Target.ExistsAndAlive() ? LogicEnemyStates.RANGED_ATTACK : base.GetActiveState(enemy);
}
