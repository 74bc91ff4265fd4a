/*
 * Fires bursts whose length grows with an upgrade level stored on the entity. In normal play
 * OnShootTick starts a burst and UpdateAI ticks it, calling Shoot whenever the tick reports a
 * shot. While evoked, EvokedUpdate takes over and fires large arrows on the shoot timer. Both
 * modes count down the same RepeatCount field, so starting one overwrites what the other left
 * there.
 */
namespace Lumo.Vanilla.GameContent.Contraptions.Chapter2;

/// <summary>Each further one planted on it adds a shot to its bursts.</summary>
[AutoEntityBehaviourDefinition(VanillaContraptionNames.drivenser)]
public class Drivenser(string nsp, string name) : DispenserFamily(nsp, name)
{
    /// <summary>
    /// Level 0 fires one shot, so level 4 means five shots per burst.
    /// </summary>
    public const int MAX_UPGRADE_LEVEL = 4;
    /// <summary>
    /// Set at Init when the level is an IZombie one, which gives bursts of three shots.
    /// </summary>
    public const int I_ZOMBIE_LEVEL = 2;

    public static readonly NamespaceID ID = VanillaContraptionID.drivenser;
    public static readonly VanillaEntityPropertyMeta<FrameTimer> PROP_REPEAT_TIMER = new("RepeatTimer");
    public static readonly VanillaEntityPropertyMeta<int> PROP_REPEAT_COUNT = new("RepeatCount");
    public static readonly VanillaEntityPropertyMeta<int> PROP_UPGRADE_LEVEL = new("UpgradeLevel");
    public static readonly VanillaEntityPropertyMeta<float> PROP_BLOCKER_BLEND = new("BlockerBlend");

    private const int BURST_TIME = 15;
    private const int EVOCATION_ARROWS = 5;

    /// <summary>
    /// One instance serves all entities: it gets the property keys here and the entity with each
    /// call.
    /// </summary>
    private static readonly Burst burst = new(PROP_REPEAT_TIMER, PROP_REPEAT_COUNT);

    public override void Init(Entity entity)
    {
        base.Init(entity);
        InitShootTimer(entity);
        SetRepeatTimer(entity, new FrameTimer(BURST_TIME));
        if (entity.Level.IsIZombie())
            SetUpgradeLevel(entity, I_ZOMBIE_LEVEL);
    }

    protected override void UpdateAI(Entity entity)
    {
        base.UpdateAI(entity);
        if (entity.IsEvoked())
        {
            EvokedUpdate(entity);
        }
        else
        {
            ShootTick(entity);
            if (burst.Tick(entity))
                Shoot(entity);
        }

        // Goes halfway to the upgrade level on each update, evoked or not: after a first upgrade
        // it runs 0, 0.5, 0.75, 0.875.
        SetBlockerBlend(entity, (GetBlockerBlend(entity) + GetUpgradeLevel(entity)) * 0.5f);
    }

    protected override void UpdateLogic(Entity entity)
    {
        base.UpdateLogic(entity);
        var blend = GetBlockerBlend(entity);
        entity.SetModelProperty("Level", GetUpgradeLevel(entity));
        entity.SetAnimationFloat("BlockerBlend", blend);
        // The added 1 keeps the rotation going at level 0, where the blend is 0.
        entity.SetAnimationFloat("RotateSpeed", blend + 1);
    }

    public override void OnShootTick(Entity entity)
    {
        var shots = GetUpgradeLevel(entity) + 1;
        // The burst time is split among the shots by integer division: level 2 gives three shots
        // and 15 / 3 = 5, level 3 gives four shots and 15 / 4 = 3.
        burst.Start(entity, shots, BURST_TIME / shots);
    }

    protected override void OnEvoke(Entity entity)
    {
        base.OnEvoke(entity);
        entity.SetEvoked(true);
        // Replaces what is left of a running burst, as burst and evocation share this count.
        SetRepeatCount(entity, EVOCATION_ARROWS);
    }

    private void EvokedUpdate(Entity entity)
    {
        // ShootTick is not called while evoked, so the shoot timer has to be run here.
        if (GetShootTimer(entity) is not { } timer || !timer.RunToExpired())
            return;
        entity.TriggerAnimation("Shoot");
        LargeArrow.Shoot(entity, entity.GetShootParams());

        var remaining = GetRepeatCount(entity) - 1;
        SetRepeatCount(entity, remaining);
        // The count falls from 5 to 0, so the fifth arrow ends the evocation. The timer is still
        // reset afterwards, which makes the next normal shot wait for a new interval.
        if (remaining <= 0)
            entity.SetEvoked(false);
        timer.ResetTime(GetTimerTime(entity));
    }

    public static bool CanUpgrade(Entity entity) =>
        entity.IsEntityOf(ID) && entity.IsFriendlyEntity() && GetUpgradeLevel(entity) < MAX_UPGRADE_LEVEL;

    /// <summary>
    /// Checks the entity's kind but neither its side nor the level limit; callers ask CanUpgrade
    /// for those first.
    /// </summary>
    public static void Upgrade(Entity entity)
    {
        if (!entity.IsEntityOf(ID))
            return;
        SetUpgradeLevel(entity, GetUpgradeLevel(entity) + 1);
        entity.PlaySound(VanillaSoundID.mechanism);
        entity.Spawn(VanillaEffectID.gearParticles, entity.Position);
    }

    public static FrameTimer? GetRepeatTimer(Entity entity) => entity.GetBehaviourField(PROP_REPEAT_TIMER);
    public static void SetRepeatTimer(Entity entity, FrameTimer? value) => entity.SetBehaviourField(PROP_REPEAT_TIMER, value);
    public static int GetRepeatCount(Entity entity) => entity.GetBehaviourField(PROP_REPEAT_COUNT);
    public static void SetRepeatCount(Entity entity, int value) => entity.SetBehaviourField(PROP_REPEAT_COUNT, value);
    public static int GetUpgradeLevel(Entity entity) => entity.GetBehaviourField(PROP_UPGRADE_LEVEL);
    public static void SetUpgradeLevel(Entity entity, int value) => entity.SetBehaviourField(PROP_UPGRADE_LEVEL, value);
    public static float GetBlockerBlend(Entity entity) => entity.GetBehaviourField(PROP_BLOCKER_BLEND);
    public static void SetBlockerBlend(Entity entity, float value) => entity.SetBehaviourField(PROP_BLOCKER_BLEND, value);
}
