namespace Lumo.Vanilla.GameContent.Contraptions.Chapter4;

/// <summary>Two shots where a dispenser has one.</summary>
[AutoEntityBehaviourDefinition(VanillaContraptionNames.repeatenser)]
public class Repeatenser(string nsp, string name) : DispenserFamily(nsp, name)
{
    public const int REPEAT_COUNT = 2;
    public static readonly VanillaEntityPropertyMeta<FrameTimer> PROP_EVOCATION_TIMER = new("EvocationTimer");
    public static readonly VanillaEntityPropertyMeta<FrameTimer> PROP_REPEAT_TIMER = new("RepeatTimer");
    public static readonly VanillaEntityPropertyMeta<int> PROP_REPEAT_COUNT = new("RepeatCount");

    private const int FIRST_REPEAT_TIME = 15;
    private const int REPEAT_INTERVAL = 7;
    private const float LARGE_ARROW_DAMAGE = 30;

    public override void Init(Entity entity)
    {
        base.Init(entity);
        InitShootTimer(entity);
        entity.SetBehaviourField(PROP_EVOCATION_TIMER, new FrameTimer(RapidEvocation.DURATION));
        entity.SetBehaviourField(PROP_REPEAT_TIMER, new FrameTimer(FIRST_REPEAT_TIME));
    }

    protected override void UpdateAI(Entity entity)
    {
        base.UpdateAI(entity);
        if (entity.IsEvoked())
        {
            if (entity.GetBehaviourField(PROP_EVOCATION_TIMER) is not { } timer || !RapidEvocation.Update(this, entity, timer))
                return;
            ShootLargeArrow(entity);
            RapidEvocation.End(entity);
            return;
        }

        ShootTick(entity);
        RepeatTick(entity);
    }

    // The shots themselves come one after the other.
    public override void OnShootTick(Entity entity)
    {
        entity.SetBehaviourField(PROP_REPEAT_COUNT, REPEAT_COUNT);
        if (entity.GetBehaviourField(PROP_REPEAT_TIMER) is not { } timer)
            return;
        timer.ResetTime(REPEAT_INTERVAL);
        timer.Frame = 0;
    }

    protected override void OnEvoke(Entity entity)
    {
        base.OnEvoke(entity);
        RapidEvocation.Start(entity, entity.GetBehaviourField(PROP_EVOCATION_TIMER));
    }

    private void RepeatTick(Entity entity)
    {
        var count = entity.GetBehaviourField(PROP_REPEAT_COUNT);
        if (count < 1 || entity.GetBehaviourField(PROP_REPEAT_TIMER) is not { } timer || !timer.RunToExpired(entity.GetAttackSpeed()))
            return;
        Shoot(entity);
        entity.SetBehaviourField(PROP_REPEAT_COUNT, count - 1);
        timer.Reset();
    }

    private static void ShootLargeArrow(Entity entity)
    {
        entity.TriggerAnimation("Shoot");
        var param = entity.GetShootParams();
        param.velocity = param.velocity.Normalized;
        param.projectileID = VanillaProjectileID.largeArrow;
        param.damage = entity.GetDamage() * LARGE_ARROW_DAMAGE;
        param.soundID = VanillaSoundID.spellCard;
        entity.ShootProjectile(param);
    }
}
