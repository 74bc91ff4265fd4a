namespace Lumo.Vanilla.GameContent.Enemies;

/// <summary>Cannot be hurt, and takes it ill when somebody tries.</summary>
[AutoEntityBehaviourDefinition(VanillaEnemyNames.zudavezedov)]
public class Zudavezedov(string nsp, string name) : AIEntityBehaviour(nsp, name)
{
    public const int STATE_ANGRY = VanillaEnemyStates.ZUDAVEZEDOV_ANGRY;

    public override void Init(Entity entity)
    {
        base.Init(entity);
        KeepGhostly(entity);
    }

    protected override void UpdateLogic(Entity entity)
    {
        base.UpdateLogic(entity);
        KeepGhostly(entity);
    }

    protected override void UpdateAI(Entity entity)
    {
        base.UpdateAI(entity);
        if (entity.State != STATE_ANGRY)
            return;
        foreach (var buff in entity.GetBuffs<GhostBuff>())
            GhostBuff.Illuminate(buff);
    }

    public override void PreTakeDamage(DamageInput input, CallbackResult result)
    {
        base.PreTakeDamage(input, result);
        if (input.HasEffect(VanillaDamageEffects.WHACK))
        {
            Enrage(input.Entity);
            SwordHeldItemBehaviour.Paralyze(input.Entity.Level);
        }

        result.SetFinalValue(false);
    }

    public static void Enrage(Entity entity) => entity.AddBuff<ZudavezedovAngryBuff>();
    public static bool IsAngry(Entity entity) => entity.HasBuff<ZudavezedovAngryBuff>();

    private static void KeepGhostly(Entity entity)
    {
        if (!entity.HasBuff<GhostBuff>())
            entity.AddBuff<GhostBuff>();
    }
}

[AutoEntityBehaviourDefinition("zudavezedov/state")]
public class Zudavezedov_StateBehaviour(string nsp, string name) : EnemyStateBehaviour(nsp, name)
{
    protected override int GetActiveState(Entity enemy) => Zudavezedov.IsAngry(enemy) ? Zudavezedov.STATE_ANGRY : LogicEnemyStates.WALK;
}

[AutoEntityBehaviourDefinition("zudavezedov/animation")]
public class Zudavezedov_AnimationBehaviour(string nsp, string name) : EnemyCommonAnimationBehaviour(nsp, name);
