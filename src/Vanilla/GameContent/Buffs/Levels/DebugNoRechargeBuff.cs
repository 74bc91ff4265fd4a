/*
 * Sets the level's recharge speed so high that recharging ends almost at once.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Levels;

[AutoBuffDefinition(VanillaBuffNames.Level.debugNoRecharge)]
public class DebugNoRechargeBuff : BuffDefinition
{
    public DebugNoRechargeBuff(string nsp, string name) : base(nsp, name) =>
        AddModifier(new FloatModifier(EngineLevelProps.RECHARGE_SPEED, NumberOperator.Set, 100_000_000, 0));
}
