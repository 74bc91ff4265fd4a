/*
 * Runs a chest pickup in two phases split by whether it is collected. While it lies, LyingUpdate
 * either collects it after a wait or counts its Timeout down, depending on the variant; afterwards
 * CollectedUpdate takes over each tick. Progress is kept in fields on the entity, not in this
 * object, which serves many chests at once. ClearedAura reads the same collected flag to give the
 * level its buff.
 */
namespace Lumo.Vanilla.GameContent.Pickups;

/// <summary>The chest that wakes up. Collected, it grows, shakes, shoots out of sight and comes back as a boss.</summary>
[AutoEntityBehaviourDefinition(VanillaPickupNames.lockedChestPickup)]
public partial class LockedChestPickup : EntityBehaviourDefinition
{
    public static readonly VanillaEntityPropertyMeta<int> PROP_PICKUP_STATE = new("pickup_state");
    public static readonly VanillaEntityPropertyMeta<FrameTimer> PROP_STATE_TIMER = new("state_timer");

    private const float AUTO_COLLECT_SECONDS = 10;

    public LockedChestPickup(string nsp, string name) : base(nsp, name) => AddAura(new ClearedAura());

    public override void Init(Entity entity)
    {
        base.Init(entity);
        entity.Timeout = entity.GetMaxTimeout();
    }

    public override void Update(Entity entity)
    {
        base.Update(entity);
        // Read once before the update, so on the tick when the chest collects itself it still
        // keeps shadow and gravity; both go on the next tick.
        var lying = !entity.IsCollected();
        if (lying)
            LyingUpdate(entity);
        else
            CollectedUpdate(entity);
        entity.SetShadowAlpha(lying ? 1 : 0);
        entity.SetGravity(lying ? 1 : 0);
    }

    public static Entity? Produce(LevelEngine level, Vector3 position, Entity? spawner, SpawnParams? param = null) =>
        level.Produce(VanillaPickupID.lockedChestPickup, position, spawner, param);

    private static void LyingUpdate(Entity entity)
    {
        if (entity.GetVariant() < 1)
        {
            if (entity.GetEntityTime() > Ticks.FromSeconds(AUTO_COLLECT_SECONDS))
                entity.Collect();
            // Leaves before the countdown, so variants below 1 never lose Timeout and end by being
            // collected instead.
            return;
        }
        entity.Timeout--;
        if (entity.Timeout <= 0)
            LockedChest.ReallyDestroy(entity);
    }

    public static int GetPickupState(Entity entity) => entity.GetBehaviourField(PROP_PICKUP_STATE);
    public static void SetPickupState(Entity entity, int value) => entity.SetBehaviourField(PROP_PICKUP_STATE, value);
    public static FrameTimer? GetStateTimer(Entity entity) => entity.GetBehaviourField(PROP_STATE_TIMER);
    public static void SetStateTimer(Entity entity, FrameTimer? timer) => entity.SetBehaviourField(PROP_STATE_TIMER, timer);

    /// <summary>
    /// Creates the timer on first use and stores it on the entity, so later calls get the same
    /// running timer and callers need no null check.
    /// </summary>
    public static FrameTimer GetOrInitStateTimer(Entity entity)
    {
        if (GetStateTimer(entity) is not { } timer)
            SetStateTimer(entity, timer = new FrameTimer());
        return timer;
    }

    /// <summary>From the collection until the boss arrives the level holds its breath.</summary>
    public class ClearedAura() : AuraEffectDefinition(VanillaBuffID.Level.battleRespite)
    {
        public override void GetAuraTargets(AuraEffect auraEffect, List<IBuffTarget> results)
        {
            // A removed chest gives no target, nor does one still lying.
            if (auraEffect.Source.GetEntity() is { Removed: false } chest && chest.IsCollected())
                results.Add(chest.Level);
        }
    }
}
