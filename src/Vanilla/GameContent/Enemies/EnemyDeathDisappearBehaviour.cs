namespace Lumo.Vanilla.GameContent.Enemies;

/// <summary>Lies for a moment, then goes up in smoke.</summary>
[AutoEntityBehaviourDefinition("enemy_death_disappear")]
public class EnemyDeathDisappearBehaviour(string nsp, string name) : EntityBehaviourDefinition(nsp, name)
{
    public static readonly VanillaEntityPropertyMeta<FrameTimer> PROP_DEATH_TIMER = new("DeathTimer");

    private const int DEATH_TIME = 30;

    public override void Update(Entity entity)
    {
        base.Update(entity);
        if (entity.State != LogicEnemyStates.DEATH || !entity.IsDead)
            return;
        var timer = GetDeathTimer(entity);
        if (timer is null)
            SetDeathTimer(entity, timer = new FrameTimer(GetDeathTimeout(entity)));
        if (timer.RunToExpired())
            entity.FaintRemove();
    }

    public override void PostDeath(Entity entity, DeathInfo deathInfo)
    {
        base.PostDeath(entity, deathInfo);
        SetDeathTimer(entity, new FrameTimer(GetDeathTimeout(entity)));
    }

    protected virtual int GetDeathTimeout(Entity entity) => DEATH_TIME;

    public static FrameTimer? GetDeathTimer(Entity entity) => entity.GetBehaviourField(PROP_DEATH_TIMER);
    public static void SetDeathTimer(Entity entity, FrameTimer? value) => entity.SetBehaviourField(PROP_DEATH_TIMER, value);
}
