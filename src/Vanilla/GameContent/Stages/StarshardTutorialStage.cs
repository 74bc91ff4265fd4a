namespace Lumo.Vanilla.GameContent.Stages;

/// <summary>The second lesson: starshards, and where they come from.</summary>
[AutoStageDefinition(VanillaStageNames.starshardTutorial)]
public class StarshardTutorialStage(string nsp, string name)
    : TutorialStageBase(nsp, name, VanillaStrings.CONTEXT_ADVICE_STARSHARD_TUTORIAL, tutorialStrings)
{
    public static readonly NamespaceID ID = VanillaStageID.starshardTutorial;
    public static readonly VanillaLevelPropertyMeta<int> PROP_STATE = new("state");
    public static readonly VanillaLevelPropertyMeta<FrameTimer> PROP_TUTORIAL_TIMER = new("tutorialTimer");

    public static readonly string[] tutorialStrings =
    [
        "点击星之碎片槽选中星之碎片！",
        "点击发射器！",
        "干得漂亮！",
        "绿色的怪物会携带星之碎片！",
        "点击收集星之碎片！",
        "现在干掉铁盔僵尸！",
    ];

    private const int LANE = 2;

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

    protected override void OnStartState(LevelEngine level, int state)
    {
        switch (state)
        {
            case 0:
                level.SpawnEnemy(VanillaSpawnID.zombie, LANE);
                level.SetHintArrowPointToStarshard();
                break;
            case 1:
                level.HideHintArrow();
                break;
            case 2:
                level.HideHintArrow();
                StartTimer(level, LONG_WAIT);
                break;
            case 3:
                level.SpawnEnemy(VanillaSpawnID.zombie, LANE)?.AddBuff<StarshardCarrierBuff>();
                break;
            case 5:
                level.SpawnEnemy(VanillaSpawnID.ironHelmettedZombie, LANE);
                break;
        }
    }

    public override void UpdateState(LevelEngine level)
    {
        switch (GetTutorialState(level))
        {
            case 0:
                if (level.IsHoldingStarshard())
                    StartState(level, 1);
                else if (HasEvokedContraption(level))
                    StartState(level, 2);
                break;
            case 1:
                if (HasEvokedContraption(level))
                    StartState(level, 2);
                break;
            case 2:
                RunTimer(level);
                break;
            case 3:
                if (level.EntityExists(VanillaPickupID.starshard))
                    StartState(level, 4);
                break;
            case 4:
                foreach (var starshard in level.FindEntities(VanillaPickupID.starshard))
                    starshard.SetProperty(VanillaPickupProps.IMPORTANT, true);
                if (level.GetStarshardCount() >= 1)
                    StartState(level, 5);
                break;
            case 5:
                if (HasNoEnemyLeft(level))
                    End(level);
                break;
        }
    }

    private static bool HasEvokedContraption(LevelEngine level) =>
        level.EntityExists(static entity => entity.Type == EntityTypes.PLANT && entity.IsEvoked());

    private static void End(LevelEngine level)
    {
        RemoveEffects(level, VanillaEffectID.smoke);
        BecomeStage(level, VanillaStageID.halloween2, ShowTools, VanillaTalkID.starshardTutorial, 1);

        void ShowTools()
        {
            level.SetBlueprintsActive(true);
            level.SetPickaxeActive(true);
            level.SetStarshardActive(true);
            Unlock(VanillaUnlockID.starshard);
        }
    }

    protected override int GetState(LevelEngine level) => GetTutorialState(level);
    protected override void SetState(LevelEngine level, int value) => SetTutorialState(level, value);
    protected override FrameTimer? GetTimer(LevelEngine level) => GetTutorialTimer(level);

    public static int GetTutorialState(LevelEngine level) => level.GetProperty(PROP_STATE);
    public static void SetTutorialState(LevelEngine level, int value) => level.SetProperty(PROP_STATE, value);
    public static FrameTimer? GetTutorialTimer(LevelEngine level) => level.GetProperty(PROP_TUTORIAL_TIMER);
    public static void SetTutorialTimer(LevelEngine level, FrameTimer? value) => level.SetProperty(PROP_TUTORIAL_TIMER, value);
}
