namespace Lumo.Vanilla.GameContent.Stages;

/// <summary>The second lesson: starshards, and where they come from.</summary>
[AutoStageDefinition(VanillaStageNames.starshardTutorial)]
public class StarshardTutorialStage(string nsp, string name)
    : TutorialStageBase(nsp, name, PROP_STATE, PROP_TUTORIAL_TIMER, VanillaStrings.CONTEXT_ADVICE_STARSHARD_TUTORIAL, steps)
{
    public static readonly NamespaceID ID = VanillaStageID.starshardTutorial;
    public static readonly VanillaLevelPropertyMeta<int> PROP_STATE = new("state");
    public static readonly VanillaLevelPropertyMeta<FrameTimer> PROP_TUTORIAL_TIMER = new("tutorialTimer");

    private const int LANE = 2;
    private const int WELL_DONE = 2;

    private static readonly TutorialStep[] steps =
    [
        new("点击星之碎片槽选中星之碎片！")
        {
            Start = static level =>
            {
                level.SpawnEnemy(VanillaSpawnID.zombie, LANE);
                level.SetHintArrowPointToStarshard();
            },
            Goal = static level => level.IsHoldingStarshard(),
            Detour = static level => HasEvokedContraption(level) ? WELL_DONE : null,
        },
        new("点击发射器！")
        {
            Start = static level => level.HideHintArrow(),
            Update = PointUntilHeld,
            Goal = HasEvokedContraption,
        },
        new("干得漂亮！")
        {
            Start = static level => level.HideHintArrow(),
            Time = LONG_WAIT,
        },
        new("绿色的怪物会携带星之碎片！")
        {
            Start = static level => level.SpawnEnemy(VanillaSpawnID.zombie, LANE)?.AddBuff<StarshardCarrierBuff>(),
            Goal = static level => level.EntityExists(VanillaPickupID.starshard),
        },
        new("点击收集星之碎片！")
        {
            Update = KeepStarshards,
            Goal = static level => level.GetStarshardCount() >= 1,
        },
        new("现在干掉铁盔僵尸！")
        {
            Start = static level => level.SpawnEnemy(VanillaSpawnID.ironHelmettedZombie, LANE),
            Goal = HasNoEnemyLeft,
        },
    ];

    public static readonly string[] tutorialStrings = [.. steps.Select(static step => step.Advice)];

    protected override string LostAdvice => VanillaStrings.DEATH_MESSAGE_STARSHARD_LESSON_LOST;

    public override void OnStart(LevelEngine level)
    {
        base.OnStart(level);
        SetTutorialTimer(level, new FrameTimer(SHORT_WAIT));
        level.SetSeedSlotCount(0);
        level.ClearSeedPacks();
        level.SetStarshardCount(1);
        level.SetStarshardActive(true);
        level.SetBlueprintsActive(false);
        level.SetPickaxeActive(false);
        StartState(level, 0);
    }

    private static bool HasEvokedContraption(LevelEngine level) =>
        level.EntityExists(static entity => entity.Type == EntityTypes.PLANT && entity.IsEvoked());

    // Whoever puts it away again is shown once more where it is.
    private static void PointUntilHeld(LevelEngine level)
    {
        if (level.IsHoldingStarshard())
            level.HideHintArrow();
        else
            level.SetHintArrowPointToStarshard();
    }

    // They wait until somebody comes for them.
    private static void KeepStarshards(LevelEngine level)
    {
        foreach (var starshard in level.FindEntities(VanillaPickupID.starshard))
            starshard.SetProperty(VanillaPickupProps.IMPORTANT, true);
    }

    protected override void End(LevelEngine level)
    {
        RemoveEffects(level, VanillaEffectID.smoke);
        BecomeStage(level, VanillaStageID.halloween2, ShowTools, VanillaTalkID.starshardTutorial, 1);

        void ShowTools()
        {
            level.SetBlueprintsActive(true);
            level.SetPickaxeActive(true);
            level.SetStarshardActive(true);
            Global.Saves.UnlockAndSave(VanillaUnlockID.starshard);
        }
    }
}
