/*
 * Keeps a sword in the player's hand and lets thunder strike on a timer held as a level property.
 * Each wave hurries the next strike and, from the sixth on, brings friends for the left faction in
 * growing numbers. Ghosts are moved forward by a random distance as they spawn, so they don't
 * arrive in one line.
 */
namespace Lumo.Vanilla.GameContent.Stages;

/// <summary>Ghosts in a thunderstorm: they are seen only when lightning strikes, and the player has a sword.</summary>
public class WhackAGhostBehaviour(StageDefinition stageDef) : StageBehaviour(stageDef)
{
    public const string PROP_REGION = "whack_a_ghost";

    [LevelPropertyRegistry(PROP_REGION)]
    public static readonly VanillaLevelPropertyMeta<FrameTimer> PROP_THUNDER_TIMER = new("ThunderTimer");

    private const int THUNDER_INTERVAL = 150;
    private const int WAVE_THUNDER_TIME = 30;
    private const int FRIENDS_FIRST_WAVE = 5;
    private const int FRIENDS_COLUMNS = 5;
    private const float FRIENDS_MIN_SPEED = 3;
    private const float FRIENDS_MAX_SPEED = 5;
    private const float MAX_HEAD_START = 3;

    public override void Start(LevelEngine level)
    {
        base.Start(level);
        SetThunderTimer(level, new FrameTimer(THUNDER_INTERVAL));
        level.ShowTip(VanillaStrings.ADVICE_WHACK_A_GHOST);
    }

    public override void Update(LevelEngine level)
    {
        base.Update(level);
        // Checked each tick, so the sword comes back whenever the hand is empty, while another
        // held item is left alone.
        if (level.GetHeldItemType() == LogicHeldTypes.none)
            level.SetHeldItem(LogicHeldTypes.sword, 0, static builder => builder.SetCannotCancel(true));
        if (!GetThunderTimer(level).RunToExpiredAndNotNull())
            return;
        level.Thunder();
        GetThunderTimer(level)?.ResetTime(THUNDER_INTERVAL);
    }

    public override void PostWave(LevelEngine level, int wave)
    {
        base.PostWave(level, wave);
        // Brings the strike to 30 ticks after the wave at the latest; one that is already nearer
        // keeps its time.
        if (GetThunderTimer(level) is { Frame: > WAVE_THUNDER_TIME } timer)
            timer.Frame = WAVE_THUNDER_TIME;
        // Up to wave 5 the result is 0 or less and nobody comes. Wave 10 gives 5 / 3, rounded up
        // to 2 friends; as a huge wave it gives about 4.2, so 5.
        var count = (wave - FRIENDS_FIRST_WAVE) / 3f * (level.IsHugeWave(wave) ? 2.5f : 1);
        for (var i = 0; i < (int)MathF.Ceiling(count); i++)
            SpawnFriend(level);
    }

    public override void PostEnemySpawned(Entity entity)
    {
        base.PostEnemySpawned(entity);
        // Subtracting from x puts the ghost up to three grid widths further to the left.
        if (entity.IsEntityOf(VanillaEnemyID.ghost))
            entity.Position -= new Vector3(entity.RNG.Next(0f, MAX_HEAD_START * entity.Level.GetGridWidth()), 0, 0);
    }

    private static void SpawnFriend(LevelEngine level)
    {
        var lane = level.GetRandomEnemySpawnLane();
        var x = level.GetColumnX(level.GetSpawnRNG().Next(0, FRIENDS_COLUMNS));
        var z = level.GetEntityLaneZ(lane);
        var param = new SpawnParams();
        // The faction goes in with the spawn parameters, so the friend has it from the start and
        // not only after spawning.
        param.SetProperty(EngineEntityProps.FACTION, level.Option.LeftFaction);
        if (level.Spawn(VanillaEnemyID.zudavezedov, new Vector3(x, level.GetGroundY(x, z), z), null, param) is { } friend)
            MinigameEnemySpeedBuff.AddSpeedBuff(friend, FRIENDS_MIN_SPEED, FRIENDS_MAX_SPEED);
    }

    public static FrameTimer? GetThunderTimer(LevelEngine level) => level.GetProperty(PROP_THUNDER_TIMER);
    public static void SetThunderTimer(LevelEngine level, FrameTimer? value) => level.SetProperty(PROP_THUNDER_TIMER, value);
}
