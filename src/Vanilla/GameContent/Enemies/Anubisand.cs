/*
 * Runs one timer for two purposes. UpdateAI counts it down at attack speed and, when it expires,
 * restarts it and spawns a soulsand; UpdateLogic reads the frames left to open the black hole
 * ahead of the summon and close it afterwards. The blend is kept on the entity because closing
 * starts from its last value.
 */
namespace Lumo.Vanilla.GameContent.Enemies;

/// <summary>Floats above its lane and drops soulsand out of a black hole.</summary>
[AutoEntityBehaviourDefinition(VanillaEnemyNames.anubisand)]
public class Anubisand(string nsp, string name) : AIEntityBehaviour(nsp, name)
{
    public const int SUMMON_INTERVAL = 180;

    public static readonly Vector3 SUMMON_OFFSET = new(30, 80, 0);
    public static readonly VanillaEntityPropertyMeta<FrameTimer> PROP_SUMMON_TIMER = new("SummonTimer");
    public static readonly VanillaEntityPropertyMeta<float> PROP_BLACKHOLE_BLEND = new("BlackholeBlend");

    private const float FLY_HEIGHT = 80;
    private const int CHARGE_TIME = 90;
    private const int FADE_TIME = 15;

    public override void Init(Entity entity)
    {
        base.Init(entity);
        SetSummonTimer(entity, new FrameTimer(SUMMON_INTERVAL));
        FlyBuff.AddToEntity(entity, FLY_HEIGHT);
    }

    protected override void UpdateAI(Entity entity)
    {
        base.UpdateAI(entity);
        // RunToExpired also advances the timer, so it comes last: the dead don't count down.
        if (entity.IsDead || GetSummonTimer(entity) is not { } timer || !timer.RunToExpired(entity.GetAttackSpeed()))
            return;
        // Restarted before the spawn, so a spawn that yields null still costs a full interval.
        timer.ResetTime(SUMMON_INTERVAL);
        // Mirrors the offset: a facing of -1 turns 30 into -30.
        var offset = SUMMON_OFFSET with { X = SUMMON_OFFSET.X * entity.GetFacingX() };
        entity.SpawnWithParams(VanillaEnemyID.soulsand, entity.Position + offset)?.AddBuff<SoulsandSummonedBuff>();
        entity.PlaySound(VanillaSoundID.cave);
    }

    protected override void UpdateLogic(Entity entity)
    {
        base.UpdateLogic(entity);
        // Frames count down: 90 left gives 0, 45 gives 0.5, 0 gives 1. After the restart at 180
        // the blend drops by 1/15 per update instead; a missing timer takes that branch as well.
        var blend = GetSummonTimer(entity) is { Frame: <= CHARGE_TIME and var frame }
            ? 1 - frame / (float)CHARGE_TIME
            : GetBlackholeBlend(entity) - 1f / FADE_TIME;
        SetBlackholeBlend(entity, blend);
        entity.SetAnimationFloat("BlackholeBlend", blend);
    }

    public static FrameTimer? GetSummonTimer(Entity entity) => entity.GetBehaviourField(PROP_SUMMON_TIMER);
    public static void SetSummonTimer(Entity entity, FrameTimer? value) => entity.SetBehaviourField(PROP_SUMMON_TIMER, value);
    public static float GetBlackholeBlend(Entity entity) => entity.GetBehaviourField(PROP_BLACKHOLE_BLEND);
    public static void SetBlackholeBlend(Entity entity, float value) => entity.SetBehaviourField(PROP_BLACKHOLE_BLEND, value);
}
