/*
 * Forwards money, both at hand and delayed, to the level's money component. Delayed money is added
 * and removed by entity, but cleared as a whole.
 */
namespace Lumo.Logic.Levels;

public static partial class LogicLevelExt
{
    public static IMoneyComponent? GetMoneyComponent(this LevelEngine level) => level.GetComponent<IMoneyComponent>();

    public static void AddMoney(this LevelEngine level, int value) => level.GetMoneyComponent()?.AddMoney(value);
    /// <summary>
    /// A 0 can mean either an empty purse or a level without the money component, and the same
    /// holds for GetDelayedMoney.
    /// </summary>
    public static int GetMoney(this LevelEngine level) => level.GetMoneyComponent()?.GetMoney() ?? 0;
    public static int GetDelayedMoney(this LevelEngine level) => level.GetMoneyComponent()?.GetDelayedMoney() ?? 0;
    public static void AddDelayedMoney(this LevelEngine level, Entity entity, int value) =>
        level.GetMoneyComponent()?.AddDelayedMoney(entity, value);
    public static bool RemoveDelayedMoney(this LevelEngine level, Entity entity) =>
        level.GetMoneyComponent()?.RemoveDelayedMoney(entity) ?? false;
    public static void ClearDelayedMoney(this LevelEngine level) => level.GetMoneyComponent()?.ClearDelayedMoney();
}
