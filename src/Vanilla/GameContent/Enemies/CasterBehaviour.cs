/*
 * Runs the cast cycle on one timer whose meaning depends on the state. Outside a cast it counts
 * the cooldown and then asks TryCast; during a cast it counts the cast time, and EndCasting puts
 * the cooldown back. A subclass supplies the field for the timer and TryCast, which has to call
 * StartCasting before it returns true, or the timer stays expired.
 */
namespace Lumo.Vanilla.GameContent.Enemies;

/// <summary>Stops now and then to cast, if there is reason to, and rests for a while after it.</summary>
public abstract class CasterBehaviour(string nsp, string name, PropertyMeta<FrameTimer> stateTimer, int cooldown, int detectTime)
    : AIEntityBehaviour(nsp, name)
{
    public const int STATE_WALK = LogicEnemyStates.WALK;
    public const int STATE_MELEE_ATTACK = LogicEnemyStates.MELEE_ATTACK;
    public const int STATE_CAST = LogicEnemyStates.CAST;
    public const int CAST_TIME = 30;

    public override void Init(Entity entity)
    {
        base.Init(entity);
        entity.SetBehaviourField(stateTimer, new FrameTimer(cooldown));
    }

    protected override void UpdateAI(Entity entity)
    {
        base.UpdateAI(entity);
        if (entity.IsDead || GetStateTimer(entity) is not { } timer)
            return;
        if (entity.State == STATE_CAST)
        {
            if (IsCastOver(entity, timer))
                EndCasting(entity);
        }
        else if (CanCast(entity) && timer.RunToExpired(entity.GetAttackSpeed()) && !TryCast(entity))
        {
            // Nothing to cast for: ask again after detectTime instead of the cooldown.
            timer.ResetTime(detectTime);
        }
    }

    public override void PostDeath(Entity entity, DeathInfo deathInfo)
    {
        base.PostDeath(entity, deathInfo);
        // UpdateAI skips the dead, so a cast cut short by death is ended here.
        if (entity.IsCasting())
            EndCasting(entity);
    }

    /// <summary>Casts, unless there is no reason to.</summary>
    protected abstract bool TryCast(Entity entity);
    /// <summary>
    /// Asked before the timer runs, so the cooldown stands still while this is false.
    /// </summary>
    protected virtual bool CanCast(Entity entity) => entity.State != STATE_MELEE_ATTACK;
    /// <summary>
    /// Asking advances the timer, so ask once per update.
    /// </summary>
    protected virtual bool IsCastOver(Entity entity, FrameTimer timer) => timer.RunToExpired(entity.GetAttackSpeed());

    protected void StartCasting(Entity entity)
    {
        entity.SetCasting(true);
        GetStateTimer(entity)?.ResetTime(CAST_TIME);
    }

    protected void EndCasting(Entity entity)
    {
        entity.SetCasting(false);
        GetStateTimer(entity)?.ResetTime(cooldown);
    }

    private FrameTimer? GetStateTimer(Entity entity) => entity.GetBehaviourField(stateTimer);
}
