/*
 * Reads and changes the balance in Global.Saves and keeps here only the amounts still on their
 * way, by the entity that carries them. These amounts are part of the balance already, and they
 * are not saved with the level.
 */
namespace Lumo.Logic.Levels.Components;

/// <summary>The player's money. What a coin brings is theirs at once, but the counter waits until the coin has arrived.</summary>
public sealed class MoneyComponent(LevelEngine level) : LogicLevelComponent(level, componentID), IMoneyComponent
{
    public static readonly NamespaceID componentID = new(Global.BuiltinNamespace, "money");

    private readonly Dictionary<Entity, int> delayedMoneyEntities = [];
    private readonly List<Entity> gone = [];

    public override void Update()
    {
        gone.Clear();
        // Vanished entities are gathered first, so the dictionary is not changed while its keys
        // are being walked.
        foreach (var entity in delayedMoneyEntities.Keys)
        {
            if (!entity.Exists())
                gone.Add(entity);
        }
        foreach (var entity in gone)
            delayedMoneyEntities.Remove(entity);
    }

    public void SetMoney(int value) => Global.Saves.SetMoney(value);
    public void AddMoney(int value) => Global.Saves.AddMoney(value);
    public int GetMoney() => Global.Saves.GetMoney();

    public int GetDelayedMoney()
    {
        var sum = 0;
        foreach (var amount in delayedMoneyEntities.Values)
            sum += amount;
        return sum;
    }

    public void AddDelayedMoney(Entity entity, int value)
    {
        if (value == 0)
            return;
        // A full purse takes less.
        var before = GetMoney();
        AddMoney(value);
        // Records what really arrived: if 50 is added but the balance rises by 10, only 10 is
        // delayed.
        delayedMoneyEntities[entity] = GetMoney() - before;
    }

    /// <summary>
    /// Ends the delay only; the balance stays as it is.
    /// </summary>
    public bool RemoveDelayedMoney(Entity entity) => delayedMoneyEntities.Remove(entity);
    public void ClearDelayedMoney() => delayedMoneyEntities.Clear();
}
