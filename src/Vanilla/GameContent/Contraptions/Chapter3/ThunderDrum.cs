/*
 * Throws enemies on the ground into the air with one beat, then stays broken until its restore
 * timer runs out. A trigger leads to a single Quake; evoking leads to Earthquake, which UpdateAI
 * repeats on each update until the evocation timer expires. Both take their targets from
 * FindTargets. The broken flag and the two timers are kept on the entity, and each timer is reset
 * when its phase begins.
 */
namespace Lumo.Vanilla.GameContent.Contraptions.Chapter3;

/// <summary>One beat, and everybody on the ground jumps. Then it needs a minute.</summary>
[AutoEntityBehaviourDefinition(VanillaContraptionNames.thunderDrum)]
public partial class ThunderDrum(string nsp, string name) : ContraptionBehaviour(nsp, name)
{
    public static readonly NamespaceID ID = VanillaContraptionID.thunderDrum;
    public static readonly VanillaEntityPropertyMeta<bool> FIELD_BROKEN = new("Broken");
    public static readonly VanillaEntityPropertyMeta<FrameTimer> FIELD_RESTORE_TIMER = new("RestoreTimer");
    public static readonly VanillaEntityPropertyMeta<FrameTimer> FIELD_EVOCATION_TIMER = new("EvocationTimer");

    private const int RESTORE_TIME = 1800;
    private const int EVOCATION_TIME = 120;
    /// <summary>
    /// The share of its maximum health a target loses over the whole evocation, not in one update.
    /// </summary>
    private const float EARTHQUAKE_HEALTH = 0.25f;

    private static readonly DamageEffectList earthquakeEffects = new(VanillaDamageEffects.IGNORE_ARMOR, VanillaDamageEffects.MUTE);

    public override void Init(Entity entity)
    {
        base.Init(entity);
        // Both timers are created here, since later code only resets and runs them.
        SetRestoreTimer(entity, new FrameTimer(RESTORE_TIME));
        SetEvocationTimer(entity, new FrameTimer(EVOCATION_TIME));
    }

    protected override void UpdateAI(Entity entity)
    {
        base.UpdateAI(entity);
        // Evocation goes first, so the restore timer doesn't run while the earth shakes.
        if (entity.IsEvoked())
            Earthquake(entity);
        else if (IsBroken(entity) && GetRestoreTimer(entity).RunToExpiredAndNotNull(entity.GetAttackSpeed()))
            SetBroken(entity, false);
    }

    protected override void UpdateLogic(Entity entity)
    {
        base.UpdateLogic(entity);
        var broken = IsBroken(entity);
        entity.SetAnimationBool("Broken", broken);
        entity.SetAnimationBool("Evoked", entity.IsEvoked());
        // Shows how far the repair has come: 450 of 1800 ticks gives 0.25. A whole drum, or one
        // without a timer, shows 0.
        entity.SetAnimationFloat("ChargeBlend", broken ? GetRestoreTimer(entity)?.GetPassedPercentage() ?? 0 : 0);
    }

    /// <summary>
    /// A drum that is broken or still shaking can't be beaten.
    /// </summary>
    public override bool CanTrigger(Entity entity) => !entity.IsEvoked() && !IsBroken(entity) && base.CanTrigger(entity);

    protected override void OnTrigger(Entity entity)
    {
        base.OnTrigger(entity);
        Quake(entity);
        // Flag and timer belong together. Without the reset, a timer left expired by the last
        // repair would mend the drum almost at once.
        SetBroken(entity, true);
        GetRestoreTimer(entity)?.ResetTime(RESTORE_TIME);
    }

    protected override void OnEvoke(Entity entity)
    {
        base.OnEvoke(entity);
        entity.SetEvoked(true);
        // Evoking mends a broken drum, so it can be beaten as soon as the shaking ends.
        SetBroken(entity, false);
        // The loop is tied to the entity's id, and Earthquake removes it with the same id when the
        // time is up.
        entity.Level.AddLoopSoundEntity(VanillaSoundID.earthquake, entity.ID);
        GetEvocationTimer(entity)?.ResetTime(EVOCATION_TIME);
        if (entity.Level.AreaID == VanillaAreaID.palace)
            PalaceEarthQuake(entity.Level);
    }

    /// <summary>
    /// Whoever is in the air or not above land is spared, by the beat and by the evocation alike.
    /// </summary>
    private static bool IsValidTarget(Entity self, Entity target) =>
        target.IsVulnerableEntity() && target.IsHostile(self) && !target.IsDead && target.IsOnGround && target.IsAboveLand();

    private static void FindTargets(Entity entity, List<Entity> results) =>
        entity.Level.FindEntitiesNonAlloc(target => IsValidTarget(entity, target), results);

    private void Quake(Entity entity)
    {
        // Targets are collected first and changed afterwards, so nobody is moved or hurt while the
        // level is still being searched.
        using var lease = ListPool<Entity>.Rent(out var detectBuffer);
        FindTargets(entity, detectBuffer);
        foreach (var target in detectBuffer)
        {
            // The search also returns other types, such as bosses, and the beat throws only
            // enemies.
            if (target.Type != EntityTypes.ENEMY)
                continue;
            var knockback = target.GetStrongKnockbackMultiplier();
            // Sideways and upward speed are replaced, not added to; Z is kept. A multiplier of 0.5
            // gives 2 and 7.5.
            target.Velocity = new Vector3(4 * knockback, 15 * knockback, target.Velocity.Z);
            // Only targets without mass are knocked into a neighbouring lane.
            if (target.GetMass() <= 0)
                target.RandomChangeAdjacentLane(entity.RNG);
            target.ApplyStrongImpact();
        }
        entity.Level.ShakeScreen(15, 0, 30);
        entity.PlaySound(VanillaSoundID.lightningAttack);
    }

    private void Earthquake(Entity entity)
    {
        var timer = GetEvocationTimer(entity);
        // Attack speed isn't passed here, so it doesn't shorten the evocation.
        timer?.Run();
        using var lease = ListPool<Entity>.Rent(out var detectBuffer);
        FindTargets(entity, detectBuffer);
        foreach (var target in detectBuffer)
        {
            // With 1200 maximum health this is 1200 * 0.25 / 120 = 2.5 per update, or 300 over all
            // 120. Bosses are left out, as the damage grows with maximum health.
            if (target.Type != EntityTypes.BOSS)
                target.TakeDamage(target.GetMaxHealth() * EARTHQUAKE_HEALTH / EVOCATION_TIME, earthquakeEffects, entity);
        }
        entity.Level.ShakeScreen(3, 0, 3);
        // A missing timer doesn't match the pattern either, so the evocation then ends after one
        // update instead of going on for good.
        if (timer is { Expired: false })
            return;
        entity.SetEvoked(false);
        entity.Level.RemoveLoopSoundEntity(VanillaSoundID.earthquake, entity.ID);
    }

    public static bool IsBroken(Entity entity) => entity.GetBehaviourField(ID, FIELD_BROKEN);
    public static void SetBroken(Entity entity, bool value) => entity.SetBehaviourField(ID, FIELD_BROKEN, value);
    public static FrameTimer? GetRestoreTimer(Entity entity) => entity.GetBehaviourField(ID, FIELD_RESTORE_TIMER);
    public static void SetRestoreTimer(Entity entity, FrameTimer? timer) => entity.SetBehaviourField(ID, FIELD_RESTORE_TIMER, timer);
    public static FrameTimer? GetEvocationTimer(Entity entity) => entity.GetBehaviourField(ID, FIELD_EVOCATION_TIMER);
    public static void SetEvocationTimer(Entity entity, FrameTimer? timer) => entity.SetBehaviourField(ID, FIELD_EVOCATION_TIMER, timer);
}
