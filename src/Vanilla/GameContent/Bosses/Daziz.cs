/*
 * Runs the boss's life cycle and the rule by which heavy damage provokes her fabric move. Init
 * starts the state machine at idle, and the two update methods then drive it, one for AI and one
 * for logic. PostTakeDamage adds each hit to a per-boss sum that UpdateLogic drains; once it is
 * high enough, and the fabric is neither used up nor cooling down, UseFabric takes over. The state
 * machine object is shared between bosses, so whatever belongs to a single one is kept in its
 * behaviour fields.
 */
namespace Lumo.Vanilla.GameContent.Bosses;

/// <summary>Flips, throws and vanishes. Hit hard, she is a cloth in the wind.</summary>
[AutoEntityBehaviourDefinition(VanillaBossNames.daziz)]
public partial class Daziz(string nsp, string name) : BossBehaviour(nsp, name)
{
    public const int MAX_FABRIC_COUNT = 3;
    /// <summary>
    /// Compared with a sum that fades, so it measures a burst and not a total: 200 damage, ten
    /// logic updates (minus 40) and another 140 make exactly 300, which is enough.
    /// </summary>
    public const float FABRIC_DAMAGE_THRESOLD = 300;
    public const float TAKEN_DAMAGE_FADE = 4;
    public const int CAMERA_ENEMY_COUNT = 3;
    public const int GAP_BOMB_ENEMY_COUNT = 5;
    public const int BACKFLIP_ENEMY_COUNT = 3;
    public const float ADJUST_Z_THRESOLD = 5;

    public static readonly VanillaEntityPropertyMeta<int> PROP_FABRIC_COUNT = new("FabricCount");
    public static readonly VanillaEntityPropertyMeta<FrameTimer> PROP_FABRIC_COOLDOWN_TIMER = new("FabricCooldownTimer");
    public static readonly VanillaEntityPropertyMeta<FrameTimer> PROP_DANMAKU_TIMER = new("DanmakuTimer");
    public static readonly VanillaEntityPropertyMeta<float> PROP_RECENT_TAKEN_DAMAGE = new("RecentTakenDamage");
    public static readonly VanillaEntityPropertyMeta<float> PROP_BULLET_ANGLE = new("BulletAngle");

    private const int FABRIC_COOLDOWN = 90;
    private const int DANMAKU_INTERVAL = 4;
    private const float DEATH_VOLUME = 0.5f;

    private static readonly NamespaceID id = VanillaBossID.daziz;
    private static readonly DazizStateMachine stateMachine = new();

    public override void Init(Entity boss)
    {
        base.Init(boss);
        stateMachine.Init(boss);
        stateMachine.StartState(boss, STATE_IDLE);
        // Frame is put at 0 so that the timer starts out expired and the first burst needs no
        // 90-frame wait.
        SetFabricCooldownTimer(boss, new FrameTimer(FABRIC_COOLDOWN) { Frame = 0 });
        SetDanmakuTimer(boss, new FrameTimer(DANMAKU_INTERVAL));
        var param = boss.GetSpawnParams();
        param.EntityParent = boss;
        boss.Spawn(VanillaEnemyID.dazizCursedDoll, boss.Position, param);
    }

    protected override void UpdateAI(Entity boss)
    {
        base.UpdateAI(boss);
        // A dead boss runs neither the state AI nor the cooldown, though UpdateLogic still drives
        // the machine.
        if (boss.IsDead)
            return;
        stateMachine.UpdateAI(boss);
        GetFabricCooldownTimer(boss)?.Run();
    }

    protected override void UpdateLogic(Entity boss)
    {
        base.UpdateLogic(boss);
        stateMachine.UpdateLogic(boss);
        // Bounded at 0, so that quiet time can't build up a credit against later damage.
        SetRecentTakenDamage(boss, MathF.Max(GetRecentTakenDamage(boss) - TAKEN_DAMAGE_FADE, 0));
    }

    public override void PostTakeDamage(DamageOutput result)
    {
        base.PostTakeDamage(result);
        if (result.BodyResult is not { } body)
            return;
        var boss = body.Entity;
        AddRecentTakenDamage(boss, body.SpendAmount);
        // Tested only when damage arrives. Damage taken during the cooldown fades but isn't
        // cleared, so the next hit after it can set off the fabric if the sum still reaches 300.
        // The death check keeps a last hit from replacing the faint state.
        if (GetRecentTakenDamage(boss) >= FABRIC_DAMAGE_THRESOLD && !boss.IsDead && CanUseFabric(boss))
            UseFabric(boss);
    }

    public override void PostDeath(Entity boss, DeathInfo deathInfo)
    {
        base.PostDeath(boss, deathInfo);
        boss.PlaySound(VanillaSoundID.kazuriDeath, 1, DEATH_VOLUME);
        boss.Spawn(VanillaEffectID.dazizFaintEffect, boss.GetCenter());
        stateMachine.StartState(boss, STATE_FAINT);
    }

    public static void StartState(Entity boss, int state) => stateMachine.StartState(boss, state);

    /// <summary>
    /// A missing timer fails the pattern, so it counts as not ready.
    /// </summary>
    public static bool CanUseFabric(Entity boss) => GetFabricCount(boss) < MAX_FABRIC_COUNT && GetFabricCooldownTimer(boss) is { Expired: true };

    /// <summary>
    /// Doesn't ask CanUseFabric itself, so the caller must. Count, cooldown and damage sum change
    /// together here; without clearing the sum, the burst just answered would count towards the
    /// next use too.
    /// </summary>
    public static void UseFabric(Entity boss)
    {
        stateMachine.StartState(boss, STATE_FABRIC);
        SetFabricCount(boss, GetFabricCount(boss) + 1);
        GetFabricCooldownTimer(boss)?.Reset();
        SetRecentTakenDamage(boss, 0);
        boss.PlaySound(VanillaSoundID.nimbleFabric);
    }

    public static int GetFabricCount(Entity boss) => boss.GetBehaviourField(id, PROP_FABRIC_COUNT);
    public static void SetFabricCount(Entity boss, int value) => boss.SetBehaviourField(id, PROP_FABRIC_COUNT, value);
    public static FrameTimer? GetFabricCooldownTimer(Entity boss) => boss.GetBehaviourField(id, PROP_FABRIC_COOLDOWN_TIMER);
    public static void SetFabricCooldownTimer(Entity boss, FrameTimer? value) => boss.SetBehaviourField(id, PROP_FABRIC_COOLDOWN_TIMER, value);
    public static FrameTimer? GetDanmakuTimer(Entity boss) => boss.GetBehaviourField(id, PROP_DANMAKU_TIMER);
    public static void SetDanmakuTimer(Entity boss, FrameTimer? value) => boss.SetBehaviourField(id, PROP_DANMAKU_TIMER, value);
    public static float GetRecentTakenDamage(Entity boss) => boss.GetBehaviourField(id, PROP_RECENT_TAKEN_DAMAGE);
    public static void SetRecentTakenDamage(Entity boss, float value) => boss.SetBehaviourField(id, PROP_RECENT_TAKEN_DAMAGE, value);
    public static void AddRecentTakenDamage(Entity boss, float amount) => SetRecentTakenDamage(boss, GetRecentTakenDamage(boss) + amount);
    public static float GetBulletAngle(Entity boss) => boss.GetBehaviourField(id, PROP_BULLET_ANGLE);
    public static void SetBulletAngle(Entity boss, float value) => boss.SetBehaviourField(id, PROP_BULLET_ANGLE, value);
}
