namespace Lumo.Logic.Levels.Components;

/// <summary>The player's money. Delayed money is still on its way, carried by an entity.</summary>
public interface IMoneyComponent : ILevelComponent
{
    void AddMoney(int value);
    int GetMoney();
    int GetDelayedMoney();
    void AddDelayedMoney(Entity entity, int value);
    bool RemoveDelayedMoney(Entity entity);
    void ClearDelayedMoney();
}
