namespace Lumo.Vanilla.GameContent.Enemies;

/// <summary>What all enemies share: their pace, their armor, their lane, and how they leave.</summary>
[AutoEntityBehaviourDefinition("enemy_common")]
public class EnemyCommonBehaviour(string nsp, string name) : EntityBehaviourDefinition(nsp, name)
{
    private const float MAX_SPEED_FACTOR = 1.5f;

    public override void Init(Entity entity)
    {
        base.Init(entity);
        var speed = entity.NewBuff<RandomEnemySpeedBuff>();
        RandomEnemySpeedBuff.SetSpeed(speed, entity.RNG.Next(1, MAX_SPEED_FACTOR));
        entity.AddBuff(speed);
        entity.CollisionMaskHostile = EntityCollisionHelper.MASK_VULNERABLE;
        if (entity.GetStartingArmor() is { } armor)
            entity.EquipMainArmor(armor);
        if (entity.GetStartingShield() is { } shield)
            entity.EquipArmorTo(LogicArmorSlots.shield, shield);
    }

    public override void Update(Entity entity)
    {
        base.Update(entity);
        if (HasLeftLawn(entity))
        {
            entity.DropRewards();
            entity.Remove();
            return;
        }

        if (entity.IsFacingLeft() && entity.IsEnemyOutsideRight(0))
        {
            entity.LimitEnemyFromRight(0);
            entity.Velocity = entity.Velocity with { X = MathF.Min(entity.Velocity.X, 0) };
        }

        if (entity.IsOnGround && !entity.NoAlignToLane())
            entity.CheckAlignToLane();
        UpdateModelSpeeds(entity);
    }

    public override void PostTakeDamage(DamageOutput result)
    {
        base.PostTakeDamage(result);
        result.BlinkBody();
    }

    public override void PostDeath(Entity entity, DeathInfo deathInfo)
    {
        base.PostDeath(entity, deathInfo);
        if (entity.WillRemoveOnDeath(deathInfo))
        {
            entity.Remove();
            return;
        }

        entity.DamageBlink();
        entity.PlayDeathSound();
    }

    private static bool HasLeftLawn(Entity entity)
    {
        if (!entity.IsFacingLeft() && entity.IsEnemyOutsideRight(0))
            return true;
        var level = entity.Level;
        return (level.IsIZombie() || level.IsCleared || level.IsGodMode()) && entity.IsEnemyOutsideLeft(0);
    }

    // The model walks as fast as the enemy does, whatever slows it down, and however large it is.
    private static void UpdateModelSpeeds(Entity entity)
    {
        var scale = MathF.Abs(entity.GetFinalDisplayScale().X);
        entity.SetAnimationFloat("AttackSpeed", GetRatio(entity, VanillaEntityProps.ATTACK_SPEED, scale));
        entity.SetAnimationFloat("MoveSpeed", GetRatio(entity, VanillaEnemyProps.SPEED, scale));
    }

    private static float GetRatio(Entity entity, PropertyMeta<float> speed, float scale)
    {
        if (entity.IsAIFrozen())
            return 0;
        var ratio = entity.GetProperty(speed) / entity.GetProperty(speed, true) / scale;
        return float.IsFinite(ratio) ? ratio : 0;
    }
}
