namespace Lumo.Vanilla.GameContent.Enemies;

/// <summary>What one kind of flying object does. It serves all of them, so what it remembers is kept on the entity.</summary>
public abstract class UFOBehaviour(int type)
{
    public const int STATE_STAY = VanillaEnemyStates.UFO_STAY;
    public const int STATE_ACT = VanillaEnemyStates.UFO_ACT;
    public const int STATE_LEAVE = LogicEnemyStates.LEAVE;

    public int Type { get; } = type;

    public virtual bool CanSpawn(LevelEngine level, int faction) => false;

    public virtual void GetPossibleSpawnGrids(LevelEngine level, int faction, List<LawnGrid> results) =>
        AddColumns(level, 0, level.GetMaxColumnCount(), results);

    public virtual void UpdateActionState(Entity entity, int state) { }
    public virtual void UpdateLogic(Entity entity) { }
    public virtual void PostDeath(Entity entity, DeathInfo deathInfo) { }

    public static void EnterUpdate(Entity entity) => UndeadFlyingObject.EnterUpdate(entity);
    public static void LeaveUpdate(Entity entity) => UndeadFlyingObject.LeaveUpdate(entity);

    public static FrameTimer GetOrInitStateTimer(Entity entity, int time)
    {
        var timer = GetStateTimer(entity);
        if (timer is null)
            SetStateTimer(entity, timer = new FrameTimer(time));
        return timer;
    }

    protected static void AddColumns(LevelEngine level, int start, int end, List<LawnGrid> results)
    {
        for (var column = start; column < end; column++)
        {
            for (var lane = 0; lane < level.GetMaxLaneCount(); lane++)
            {
                if (level.GetGrid(column, lane) is { } grid)
                    results.Add(grid);
            }
        }
    }

    public static FrameTimer? GetStateTimer(Entity entity) => UndeadFlyingObject.GetStateTimer(entity);
    public static void SetStateTimer(Entity entity, FrameTimer? value) => UndeadFlyingObject.SetStateTimer(entity, value);
    public static int GetUFOState(Entity entity) => UndeadFlyingObject.GetUFOState(entity);
    public static void SetUFOState(Entity entity, int value) => UndeadFlyingObject.SetUFOState(entity, value);
}
