/*
 * Gives a level cheats for testing: resources on each update, godmode or near-instant recharge.
 * The resource buffs act in PostUpdate, the other two through a single modifier, and they run
 * until removed.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Levels;

[AutoBuffDefinition(VanillaBuffNames.Level.debugEnergy)]
public class DebugEnergyBuff(string nsp, string name) : BuffDefinition(nsp, name)
{
    private const float ENERGY = 9990;

    public override void PostUpdate(Buff buff)
    {
        base.PostUpdate(buff);
        // Added again on each update, so spent energy is back at once.
        buff.Level.AddEnergy(ENERGY);
    }
}

[AutoBuffDefinition(VanillaBuffNames.Level.debugStarshard)]
public class DebugStarshardBuff(string nsp, string name) : BuffDefinition(nsp, name)
{
    private const int STARSHARDS = 5;

    public override void PostUpdate(Buff buff)
    {
        base.PostUpdate(buff);
        buff.Level.AddStarshardCount(STARSHARDS);
    }
}

[AutoBuffDefinition(VanillaBuffNames.Level.debugGodmode)]
public class DebugGodmodeBuff : BuffDefinition
{
    public DebugGodmodeBuff(string nsp, string name) : base(nsp, name) => AddModifier(new BooleanModifier(LogicLevelProps.GODMODE, true, 0));
}

[AutoBuffDefinition(VanillaBuffNames.Level.debugNoRecharge)]
public class DebugNoRechargeBuff : BuffDefinition
{
    /// <summary>
    /// Recharge still takes place, but at a speed that finishes it almost at once. Set ignores the
    /// speed the level had before.
    /// </summary>
    public DebugNoRechargeBuff(string nsp, string name) : base(nsp, name) =>
        AddModifier(new FloatModifier(EngineLevelProps.RECHARGE_SPEED, NumberOperator.Set, 100_000_000, 0));
}
