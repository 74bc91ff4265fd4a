namespace Lumo.Engine.Levels;

// Only bookkeeping: when a wave comes, or the battle ends, is up to the stage.
public partial class LevelEngine
{
    private readonly List<int> spawnedLanes = [];
    private readonly List<NamespaceID> spawnedID = [];

    /// <summary>With the type, the killer and the message.</summary>
    public event Action<int, Entity?, string?>? OnGameOver;
    public event Action? OnClear;

    /// <summary>0 before the first.</summary>
    public int CurrentWave { get; set; }

    /// <summary>The huge waves so far, or a puzzle's rounds.</summary>
    public int CurrentFlag { get; set; }

    /// <summary>For the stage's behaviours.</summary>
    public int WaveState { get; set; }

    /// <summary>Whether the progress bar is shown.</summary>
    public bool LevelProgressVisible { get; set; }
    public bool IsCleared { get; private set; }

    /// <summary>Who ended the game, if anybody.</summary>
    public Entity? KillerEnemy { get; private set; }

    public void PrepareForBattle()
    {
        StageDefinition.PrepareForBattle(this);
        Triggers.RunCallback(LevelCallbacks.POST_PREPARE_FOR_BATTLE, new LevelCallbackParams(this));
    }

    public void RunHugeWaveEvent()
    {
        StageDefinition.PostHugeWaveEvent(this);
        Triggers.RunCallback(LevelCallbacks.POST_HUGE_WAVE_EVENT, new LevelCallbackParams(this));
    }

    public void RunFinalWaveEvent()
    {
        StageDefinition.PostFinalWaveEvent(this);
        Triggers.RunCallback(LevelCallbacks.POST_FINAL_WAVE_EVENT, new LevelCallbackParams(this));
    }

    /// <summary>Notes that waves have brought this kind of enemy.</summary>
    public void AddSpawnedEnemyID(NamespaceID enemyId)
    {
        if (!IsEnemySpawned(enemyId))
            spawnedID.Add(enemyId);
    }

    public bool IsEnemySpawned(NamespaceID enemyId) => spawnedID.Contains(enemyId);
    public bool RemoveSpawnedEnemyID(NamespaceID enemyId) => spawnedID.Remove(enemyId);
    public NamespaceID[] GetSpawnedEnemiesID() => [.. spawnedID];

    public int GetRandomEnemySpawnLane() => GetRandomEnemySpawnLane(Enumerable.Range(0, maxLaneCount));

    /// <summary>Deals lanes like cards: none comes again before all that were asked for have come. -1 when none is asked for.</summary>
    public int GetRandomEnemySpawnLane(IEnumerable<int> lanes)
    {
        var all = lanes.ToArray();
        if (all.Length == 0)
            return -1;
        var candidates = Array.FindAll(all, lane => !spawnedLanes.Contains(lane));
        if (candidates.Length == 0)
        {
            spawnedLanes.Clear();
            candidates = all;
        }
        var picked = candidates[spawnRandom.Next(0, candidates.Length)];
        spawnedLanes.Add(picked);
        return picked;
    }

    public void Clear()
    {
        IsCleared = true;
        OnClear?.Invoke();
        Triggers.RunCallback(LevelCallbacks.POST_LEVEL_CLEAR, new LevelCallbackParams(this));
    }

    public void GameOver(int type, Entity? killer, string? message)
    {
        KillerEnemy = killer;
        OnGameOver?.Invoke(type, killer, message);
        Triggers.RunCallbackFiltered(
            LevelCallbacks.POST_GAME_OVER, new LevelCallbacks.PostGameOverParams(this, type, killer, message), CallbackFilter.Of(type));
    }

    private void WriteProgressToSerializable(SerializableLevel seri)
    {
        seri.isCleared = IsCleared;
        seri.levelTime = levelTime;
        seri.spawnedLanes = [.. spawnedLanes];
        seri.spawnedID = [.. spawnedID];
        seri.currentWave = CurrentWave;
        seri.currentFlag = CurrentFlag;
        seri.waveState = WaveState;
        seri.levelProgressVisible = LevelProgressVisible;
    }

    private void ReadProgressFromSerializable(SerializableLevel seri)
    {
        levelTime = seri.levelTime;
        IsCleared = seri.isCleared;
        spawnedLanes.AddRange(seri.spawnedLanes ?? []);
        spawnedID.AddRange(seri.spawnedID ?? []);
        CurrentWave = seri.currentWave;
        CurrentFlag = seri.currentFlag;
        WaveState = seri.waveState;
        LevelProgressVisible = seri.levelProgressVisible;
    }
}
