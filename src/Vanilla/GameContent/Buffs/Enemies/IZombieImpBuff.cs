/*
 * Makes the bearer about 2.6 times as fast with a quarter of its maximum health.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Enemies;

[AutoBuffDefinition(VanillaBuffNames.Enemy.iZombieImp)]
public class IZombieImpBuff : BuffDefinition
{
    private const float SPEED_MULTIPLIER = 2.6143792f;

    public IZombieImpBuff(string nsp, string name) : base(nsp, name)
    {
        AddModifier(new FloatModifier(VanillaEnemyProps.SPEED, NumberOperator.Multiply, GetSpeedMultiplier(), 0));
        AddModifier(new MaxHealthModifier(NumberOperator.Multiply, 0.25f, 0));
    }

    /// <summary>
    /// Called from the constructor, so it must not lean on state set up later; it returns a
    /// constant.
    /// </summary>
    public float GetSpeedMultiplier() => SPEED_MULTIPLIER;
}
