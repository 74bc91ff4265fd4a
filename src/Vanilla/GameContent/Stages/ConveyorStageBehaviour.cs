namespace Lumo.Vanilla.GameContent.Stages;

/// <summary>Blueprints come on a belt, and ever slower while many wait.</summary>
public class ConveyorStageBehaviour(StageDefinition stageDef) : StageBehaviour(stageDef)
{
    public const string PROP_REGION = "conveyor";
    public const int CONVEYOR_INTERVAL = 120;
    public const int SLOW_BLUEPRINT_COUNT_START = 4;
    public const int SLOW_BLUEPRINT_COUNT_END = 10;
    public const float MIN_CONVEYOR_SPEED_MULTIPLIER = 0.4f;

    [LevelPropertyRegistry(PROP_REGION)]
    public static readonly VanillaLevelPropertyMeta<FrameTimer> PROP_CONVEYOR_TIMER = new("ConveyorTimer");

    public override void Start(LevelEngine level)
    {
        base.Start(level);
        level.SetConveyorMode(true);
        SetConveyorTimer(level, new FrameTimer(CONVEYOR_INTERVAL));
    }

    public override void Update(LevelEngine level)
    {
        base.Update(level);
        if (level.IsCleared || !GetConveyorTimer(level).RunToExpiredAndNotNull(GetConveyorSpeed(level)))
            return;
        level.ConveyRandomSeedPack();
        GetConveyorTimer(level)?.ResetTime(CONVEYOR_INTERVAL);
    }

    public static float GetConveyorSpeed(LevelEngine level)
    {
        var speed = level.GetConveySpeed();
        var count = level.GetConveyorSeedPackCount();
        if (count <= SLOW_BLUEPRINT_COUNT_START)
            return speed;
        var crowding = (count - SLOW_BLUEPRINT_COUNT_START) / (float)(SLOW_BLUEPRINT_COUNT_END - SLOW_BLUEPRINT_COUNT_START);
        return speed * MathF.Max(1 - crowding * crowding, MIN_CONVEYOR_SPEED_MULTIPLIER);
    }

    public static FrameTimer? GetConveyorTimer(LevelEngine level) => level.GetProperty(PROP_CONVEYOR_TIMER);
    public static void SetConveyorTimer(LevelEngine level, FrameTimer? value) => level.SetProperty(PROP_CONVEYOR_TIMER, value);
}
