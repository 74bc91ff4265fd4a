namespace Lumo.Vanilla.GameContent.Enemies;

/// <summary>Has more than one life.</summary>
[AutoEntityBehaviourDefinition("enemy_self_revival")]
public class EnemySelfRevivalBehaviour : EntityBehaviourDefinition
{
    public static readonly VanillaEntityPropertyMeta<bool> PROP_ASSUME_ALIVE = new("assume_alive");
    public static readonly VanillaEntityPropertyMeta<int> PROP_REVIVE_TIMES = new("revive_times");
    public static readonly VanillaEntityPropertyMeta<float> PROP_REVIVE_STUN_SECONDS = new("revive_stun_seconds");

    public EnemySelfRevivalBehaviour(string nsp, string name) : base(nsp, name)
    {
        AddModifier(new BooleanModifier(LogicEnemyProps.ASSUME_ALIVE, PROP_ASSUME_ALIVE, 0));
        AddTrigger(VanillaLevelCallbacks.PRE_ENEMY_FAINT, PreEnemyFaint);
    }

    public override void Update(Entity entity)
    {
        base.Update(entity);
        SetAssumeAlive(entity, GetReviveTimes(entity) > 0);
    }

    private void PreEnemyFaint(EntityCallbackParams param, CallbackResult result)
    {
        var entity = param.entity;
        if (!entity.HasBehaviour(this) || entity.GetLethalDeathInfo()?.HasEffect(VanillaDamageEffects.NO_REVIVAL) == true)
            return;
        var lives = GetReviveTimes(entity);
        if (lives < 1)
            return;
        entity.Revive();
        entity.Health = MathF.Max(entity.Health, 0);
        entity.HealEffects(entity.GetMaxHealth(), entity);
        SetReviveTimes(entity, lives - 1);
        var stunSeconds = GetReviveStunSeconds(entity);
        if (stunSeconds > 0)
            entity.Stun(Ticks.FromSeconds(stunSeconds));
        entity.PlaySound(VanillaSoundID.revived);
        result.SetFinalValue(false);
    }

    public static int GetReviveTimes(Entity entity) => entity.GetBehaviourField(PROP_REVIVE_TIMES);
    public static void SetReviveTimes(Entity entity, int value) => entity.SetBehaviourField(PROP_REVIVE_TIMES, value);
    public static bool IsAssumeAlive(Entity entity) => entity.GetBehaviourField(PROP_ASSUME_ALIVE);
    public static void SetAssumeAlive(Entity entity, bool value) => entity.SetBehaviourField(PROP_ASSUME_ALIVE, value);
    public static float GetReviveStunSeconds(Entity entity) => entity.GetBehaviourField(PROP_REVIVE_STUN_SECONDS);
    public static void SetReviveStunSeconds(Entity entity, float value) => entity.SetBehaviourField(PROP_REVIVE_STUN_SECONDS, value);
}
