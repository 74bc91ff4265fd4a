/*
 * Plays the scene after the locked chest is collected, as a state machine that CollectedUpdate
 * advances: the chest grows, may talk, shakes, launches and is replaced by the boss. The step is
 * kept in the pickup state, and the timed steps share one state timer, which must be reset for the
 * next timed step on each change. The talk step has no timer and ends through the callback of the
 * dialogue.
 */
namespace Lumo.Vanilla.GameContent.Pickups;

public partial class LockedChestPickup
{
    private const int STEP_GROW = 0;
    private const int STEP_TALK = 1;
    private const int STEP_SHAKE = 2;
    private const int STEP_LAUNCH = 3;

    private const float GROW_SECONDS = 3;
    private const float SHAKE_SECONDS = 2;
    private const float LAUNCH_SECONDS = 1;
    private const float LAUNCH_SPEED = 200;
    private const float LANDING_HEIGHT = 1500;
    private const float REVENGE_HEALTH = 1.5f;
    private const float REVIVED_HEALTH = 0.1f;

    public static Vector3 GetMoveTargetPosition(Entity entity)
    {
        var center = LevelPositions.GetScreenCenterPosition(entity.Level);
        var height = entity.GetSize().Y * entity.GetFinalDisplayScale().Y;
        // Half the displayed height is taken off, so the target sinks while the chest grows.
        return new Vector3(center.X, center.Y - height / 2 - 15, 0);
    }

    /// <summary>
    /// Enters the shaking step from either the growing step or the end of the talk, so music and
    /// timer are set up in one place.
    /// </summary>
    public static void StartShake(Entity pickup)
    {
        SetPickupState(pickup, STEP_SHAKE);
        var level = pickup.Level;
        level.PlayMusic(VanillaMusicID.palaceBoss);
        level.SetMusicVolume(1);
        level.SetSubtrackWeight(0);
        GetOrInitStateTimer(pickup).ResetSeconds(SHAKE_SECONDS);
    }

    private static void CollectedUpdate(Entity entity)
    {
        switch (GetPickupState(entity))
        {
            case STEP_GROW:
                GrowUpdate(entity);
                break;
            // Whoever left in the middle of it hears it again.
            case STEP_TALK when !entity.Level.IsTellingTalk():
                Talk(entity);
                break;
            case STEP_SHAKE:
                ShakeUpdate(entity);
                break;
            case STEP_LAUNCH:
                // Set again each tick, so the chest rises at a steady speed until the timer runs
                // out.
                entity.Velocity = Vector3.Up * LAUNCH_SPEED;
                if (GetOrInitStateTimer(entity).RunToExpired())
                    BringBoss(entity);
                break;
        }
    }

    private static void GrowUpdate(Entity entity)
    {
        // Clamped, because this step lasts until the timer expires and may outlast the growth; the
        // scale then stays at 3.
        var growth = Math.Clamp(entity.GetCollectedTime() / (float)entity.Level.GetSecondTicks(GROW_SECONDS), 0, 1);
        var scale = Vector3.One * (1 + 2 * growth);
        entity.Velocity = (GetMoveTargetPosition(entity) - entity.Position) * 0.05f;
        entity.SetScale(scale);
        entity.SetDisplayScale(scale);
        entity.SetSortingLayer("CollectedPickups");
        entity.SetSortingOrder(9999);

        if (!GetOrInitStateTimer(entity).RunToExpired())
            return;
        var level = entity.Level;
        // The talk belongs only to the first adventure, to variant 0 and to this one stage; all
        // other cases go straight to shaking.
        if (!level.IsFirstAdventure() || entity.GetVariant() != 0 || level.StageID != VanillaStageID.palace11)
        {
            StartShake(entity);
            return;
        }
        // The state comes before the talk, because the talk's end sets the next state and must not
        // be overwritten.
        SetPickupState(entity, STEP_TALK);
        Talk(entity);
    }

    private static void Talk(Entity entity) => entity.Level.SimpleStartTalk(VanillaTalkID.palace11Boss, 0, 0, onEnd: () => StartShake(entity));

    private static void ShakeUpdate(Entity entity)
    {
        var target = GetMoveTargetPosition(entity);
        var jitter = new Vector3(entity.RNG.NextFloat(), entity.RNG.NextFloat(), entity.RNG.NextFloat());
        // Built from the target and not from the last position, so the jitter doesn't add up and
        // the chest can't drift away.
        entity.Position = target + jitter * 5 - Vector3.One * 10;
        var timer = GetOrInitStateTimer(entity);
        if (!timer.RunToExpired())
            return;
        entity.PlaySound(VanillaSoundID.launch);
        // Drops the last jitter, so the launch starts from the exact target.
        entity.Position = target;
        SetPickupState(entity, STEP_LAUNCH);
        timer.ResetSeconds(LAUNCH_SECONDS);
    }

    private static void BringBoss(Entity entity)
    {
        // A variant above 0 marks a revived boss and is handed on to its spawn parameters.
        var revived = entity.GetVariant();
        var param = new SpawnParams();
        if (revived > 0)
            LockedChest.SetRevivedParams(param, revived);
        // Starts 1500 above the grid position, as the boss comes down from above.
        var landing = entity.Level.GetEntityGridPosition(7, 3) + Vector3.Up * LANDING_HEIGHT;
        if (LockedChest.SmashAppear(entity.Level, landing, entity, param) is { } boss)
        {
            boss.ApplyBuffForBossRevenge(REVENGE_HEALTH);
            // Taken from the maximum after the revenge buff is on, so any change the buff makes to
            // it counts. A maximum of 3000 leaves 300.
            if (revived > 0)
                boss.Health = boss.GetMaxHealth() * REVIVED_HEALTH;
        }
        // Runs even if no boss appeared, so the scene can't repeat this step.
        entity.Remove();
    }
}
