namespace Lumo.Vanilla.GameContent.Enemies;

/// <summary>Hops along stiffly, and lives on what it bites.</summary>
[AutoEntityBehaviourDefinition(VanillaEnemyNames.talismanZombie)]
public class TalismanZombie : AIEntityBehaviour
{
    public const int MOVE_INTERVAL = 30;
    public const int STATE_WALK = LogicEnemyStates.WALK;

    public static readonly VanillaEntityPropertyMeta<FrameTimer> PROP_MOVE_TIMER = new("MoveTimer");

    private const float HOP_SPEED = 5;

    public TalismanZombie(string nsp, string name) : base(nsp, name) =>
        AddTrigger(VanillaLevelCallbacks.POST_ENTITY_TAKE_DAMAGE, PostTakeDamageCallback);

    public override void Init(Entity entity)
    {
        base.Init(entity);
        SetMoveTimer(entity, new FrameTimer(MOVE_INTERVAL));
    }

    protected override void UpdateAI(Entity entity)
    {
        base.UpdateAI(entity);
        if (entity.State == STATE_WALK)
            JumpUpdate(entity);
    }

    private static void JumpUpdate(Entity enemy)
    {
        if (GetMoveTimer(enemy) is not { } timer || !timer.RunToExpired() || !enemy.IsOnGround)
            return;
        timer.ResetTime(MOVE_INTERVAL);
        enemy.Velocity += enemy.GetFacingDirection() * enemy.GetSpeed() + new Vector3(0, HOP_SPEED, 0);
    }

    // Every hit of the game comes through here.
    private void PostTakeDamageCallback(VanillaLevelCallbacks.PostTakeDamageParams param, CallbackResult result)
    {
        var output = param.output;
        if (TryDrain(output.ArmorResult) && TryDrain(output.BodyResult))
            TryDrain(output.ShieldResult);
    }

    // False when somebody else bit.
    private bool TryDrain(DamageResult? damage)
    {
        if (damage is null || !damage.HasEffect(VanillaDamageEffects.ENEMY_MELEE) || damage.Source?.GetEntity(damage.Entity.Level) is not { } biter)
            return true;
        if (!biter.Definition.HasBehaviour(this))
            return false;
        biter.HealEffects(damage.Amount, biter);
        return true;
    }

    public static FrameTimer? GetMoveTimer(Entity entity) => entity.GetBehaviourField(PROP_MOVE_TIMER);
    public static void SetMoveTimer(Entity entity, FrameTimer? value) => entity.SetBehaviourField(PROP_MOVE_TIMER, value);
}
