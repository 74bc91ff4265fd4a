namespace Lumo.Vanilla.GameContent.Enemies;

/// <summary>Drifts along and spits fire at whatever is nearest in its lane.</summary>
[AutoEntityBehaviourDefinition(VanillaEnemyNames.ghast)]
public class Ghast(string nsp, string name) : AIEntityBehaviour(nsp, name)
{
    public const int SHOOT_COOLDOWN = 135;
    public const int SHOOT_DURATION = 15;
    public const int STATE_WALK = LogicEnemyStates.WALK;
    public const int STATE_RANGED_ATTACK = LogicEnemyStates.RANGED_ATTACK;

    public static readonly VanillaEntityPropertyMeta<FrameTimer> PROP_STATE_TIMER = new("StateTimer");

    private const float FLY_HEIGHT = 80;

    private static readonly Detector detector = new DispenserDetector { ignoreHighEnemy = true };

    public override void Init(Entity entity)
    {
        base.Init(entity);
        SetStateTimer(entity, new FrameTimer(SHOOT_COOLDOWN));
        FlyBuff.AddToEntity(entity, FLY_HEIGHT);
        if (!entity.IsPreviewEnemy())
            entity.PlaySound(VanillaSoundID.ghastCry);
    }

    protected override void UpdateAI(Entity entity)
    {
        base.UpdateAI(entity);
        if (!CanShoot(entity) || GetStateTimer(entity) is not { } timer)
            return;
        timer.Run(entity.GetAttackSpeed());
        if (!timer.Expired)
            return;
        if (entity.State == STATE_RANGED_ATTACK)
        {
            if (FindTarget(entity) is { } target)
                Fire(entity, target);
            entity.Target = null;
            timer.ResetTime(SHOOT_COOLDOWN);
        }
        else if (entity.State == STATE_WALK)
        {
            if (FindTarget(entity) is not { } target)
            {
                timer.Reset();
                return;
            }

            entity.Target = target;
            timer.ResetTime(SHOOT_DURATION);
            entity.PlayCrySound(VanillaSoundID.ghastFire);
        }
    }

    public override void PostDeath(Entity entity, DeathInfo deathInfo)
    {
        base.PostDeath(entity, deathInfo);
        if (deathInfo.Source?.DefinitionID != VanillaProjectileID.fireCharge || entity.Level.IsIZombie())
            return;
        Global.Saves.UnlockAndSave(VanillaUnlockID.returnToSender);
    }

    protected virtual bool CanShoot(Entity enemy) =>
        enemy.Position.X <= enemy.Level.GetEntityColumnX(enemy.Level.GetMaxColumnCount() - 1);

    protected virtual Entity? FindTarget(Entity entity)
    {
        var position = entity.Position;
        return detector.DetectEntityWithTheLeast(entity, target => (target.GetCenter() - position).SqrMagnitude);
    }

    // Straight at the target's middle, up or down as well. A bigger ghast spits bigger.
    private static void Fire(Entity ghast, Entity target)
    {
        var param = ghast.GetShootParams();
        param.velocity = (target.GetCenter() - ghast.GetShootPoint()).Normalized * ghast.GetShotVelocity().Magnitude;
        param.damage = ghast.Level.GetGhastDamageMultiplier() * ghast.GetDamage();
        var scale = ghast.GetScale();
        if (ghast.ShootProjectile(param) is { } charge)
        {
            var buff = charge.AddBuff<GhastFireChargeBuff>();
            GhastFireChargeBuff.SetScaleMultiplier(buff, scale);
            GhastFireChargeBuff.SetRangeMultiplier(buff, scale.X);
            GhastFireChargeBuff.SetDamageMultiplier(buff, scale.X);
        }

        ghast.PlaySound(VanillaSoundID.fireCharge, scale.X);
    }

    public static FrameTimer? GetStateTimer(Entity entity) => entity.GetBehaviourField(PROP_STATE_TIMER);
    public static void SetStateTimer(Entity entity, FrameTimer? value) => entity.SetBehaviourField(PROP_STATE_TIMER, value);
}

/// <summary>Does not stop to shoot.</summary>
[AutoEntityBehaviourDefinition("ghast/move")]
public class Ghast_MoveBehaviour(string nsp, string name) : AIEntityBehaviour(nsp, name)
{
    protected override void UpdateAI(Entity entity)
    {
        base.UpdateAI(entity);
        if (entity.State is Ghast.STATE_WALK or Ghast.STATE_RANGED_ATTACK)
            entity.UpdateWalkVelocity();
    }
}

[AutoEntityBehaviourDefinition("ghast/state")]
public class Ghast_StateBehaviour(string nsp, string name) : EnemyStateBehaviour(nsp, name)
{
    protected override int GetActiveState(Entity enemy) =>
        enemy.Target.ExistsAndAlive() ? Ghast.STATE_RANGED_ATTACK : base.GetActiveState(enemy);
}
