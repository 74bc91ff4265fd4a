/*
 * Changes the speed, attack, health or mass of enemies through modifiers registered in the
 * constructors. The first buffs use fixed numbers. The last two multiply speed by a value stored
 * in the buff itself, so enemies sharing a definition can differ, and that value has to be written
 * once the buff has been added. None of them overrides an update or keeps a timer here.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Enemies;

[AutoBuffDefinition(VanillaBuffNames.Enemy.iZombieImp)]
public class IZombieImpBuff : BuffDefinition
{
    private const float SPEED_MULTIPLIER = 2.6143792f;

    public IZombieImpBuff(string nsp, string name) : base(nsp, name)
    {
        // The getter is not virtual and returns a constant, so calling it during construction does
        // not depend on any state set later.
        AddModifier(new FloatModifier(VanillaEnemyProps.SPEED, NumberOperator.Multiply, GetSpeedMultiplier(), 0));
        AddModifier(new MaxHealthModifier(NumberOperator.Multiply, 0.25f, 0));
    }

    public float GetSpeedMultiplier() => SPEED_MULTIPLIER;
}

[AutoBuffDefinition(VanillaBuffNames.Enemy.iZombieSkeletonWarrior)]
public class IZombieSkeletonWarriorBuff : BuffDefinition
{
    public IZombieSkeletonWarriorBuff(string nsp, string name) : base(nsp, name) =>
        AddModifier(new FloatModifier(VanillaEnemyProps.SPEED, NumberOperator.Multiply, 2, 0));
}

[AutoBuffDefinition(VanillaBuffNames.Enemy.nightmareComeTrue)]
public class NightmareComeTrueBuff : BuffDefinition
{
    public NightmareComeTrueBuff(string nsp, string name) : base(nsp, name)
    {
        AddModifier(new FloatModifier(VanillaEntityProps.ATTACK_SPEED, NumberOperator.Multiply, 2, 0));
        AddModifier(new FloatModifier(VanillaEntityProps.DAMAGE, NumberOperator.Multiply, 2, 0));
    }
}

[AutoBuffDefinition(VanillaBuffNames.Enemy.heavyCannon)]
public class HeavyCannonBuff : BuffDefinition
{
    public HeavyCannonBuff(string nsp, string name) : base(nsp, name)
    {
        AddModifier(new FloatModifier(VanillaEnemyProps.SPEED, NumberOperator.Multiply, 0.5f, 0));
        // Added rather than multiplied, so it makes even an enemy with a mass of 0 heavier.
        AddModifier(new FloatModifier(VanillaEntityProps.MASS, NumberOperator.Add, 1, 0));
    }
}

/// <summary>Each enemy walks at its own pace.</summary>
[AutoBuffDefinition(VanillaBuffNames.Enemy.randomEnemySpeed)]
public class RandomEnemySpeedBuff : BuffDefinition
{
    /// <summary>
    /// The modifier multiplies by whatever is stored here, so SetSpeed belongs right after adding
    /// the buff.
    /// </summary>
    public static readonly VanillaBuffPropertyMeta<float> PROP_SPEED = new("Speed");

    public RandomEnemySpeedBuff(string nsp, string name) : base(nsp, name) =>
        AddModifier(new FloatModifier(VanillaEnemyProps.SPEED, NumberOperator.Multiply, PROP_SPEED, 0));

    public static void SetSpeed(Buff buff, float value) => buff.SetProperty(PROP_SPEED, value);
}

/// <summary>The later in the game, the faster.</summary>
[AutoBuffDefinition(VanillaBuffNames.Enemy.minigameEnemySpeed)]
public class MinigameEnemySpeedBuff : BuffDefinition
{
    public static readonly VanillaBuffPropertyMeta<float> PROP_SPEED_MULTIPLIER = new("SpeedMultiplier");

    public MinigameEnemySpeedBuff(string nsp, string name) : base(nsp, name) =>
        AddModifier(new FloatModifier(VanillaEnemyProps.SPEED, NumberOperator.Multiply, PROP_SPEED_MULTIPLIER, 0));

    /// <summary>
    /// Adds the buff and works out its factor once, from the wave running at that moment. Nothing
    /// here recalculates it, so an enemy keeps the pace of the wave in which it got the buff,
    /// unless the caller changes the returned buff.
    /// </summary>
    public static Buff AddSpeedBuff(Entity entity, float min, float max)
    {
        var waves = entity.Level.GetTotalWaveCount();
        // The cast avoids integer division, which would give 0 until the last wave. A level
        // without waves counts as progress 0, and waves beyond the total are held at 1.
        var progress = waves > 0 ? Math.Clamp(entity.Level.CurrentWave / (float)waves, 0, 1) : 0;
        var buff = entity.AddBuff<MinigameEnemySpeedBuff>();
        // With min 1 and max 2, wave 5 of 20 gives progress 0.25 and a factor of 1.25.
        buff.SetProperty(PROP_SPEED_MULTIPLIER, min + (max - min) * progress);
        return buff;
    }
}
