/*
 * Multiplies an enemy's walking speed by a value kept on its buff, so that each bearer can have
 * another. The class draws no number itself; the caller passes one to SetSpeed.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Enemies;

/// <summary>Each enemy walks at its own pace.</summary>
[AutoBuffDefinition(VanillaBuffNames.Enemy.randomEnemySpeed)]
public class RandomEnemySpeedBuff : BuffDefinition
{
    public static readonly VanillaBuffPropertyMeta<float> PROP_SPEED = new("Speed");

    public RandomEnemySpeedBuff(string nsp, string name) : base(nsp, name) =>
        AddModifier(new FloatModifier(VanillaEnemyProps.SPEED, NumberOperator.Multiply, PROP_SPEED, 0));

    public static void SetSpeed(Buff buff, float value) => buff.SetProperty(PROP_SPEED, value);
}
