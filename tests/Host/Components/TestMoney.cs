namespace Lumo.Host.Components;

/// <summary>The money of the test's profile.</summary>
public class TestMoney(LevelEngine level) : TestComponent(level, "money"), IMoneyComponent
{
    private readonly Dictionary<Entity, int> delayed = [];

    public void AddMoney(int value) => Global.Saves.AddMoney(value);
    public int GetMoney() => Global.Saves.GetMoney();
    public int GetDelayedMoney() => delayed.Values.Sum();

    public void AddDelayedMoney(Entity entity, int value)
    {
        var before = GetMoney();
        AddMoney(value);
        delayed[entity] = GetMoney() - before;
    }

    public bool RemoveDelayedMoney(Entity entity) => delayed.Remove(entity);
    public void ClearDelayedMoney() => delayed.Clear();
}
