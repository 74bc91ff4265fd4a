namespace Lumo.Vanilla.GameContent.Stages;

/// <summary>The third lesson: triggering what stands, and what is still in the hand.</summary>
[AutoStageDefinition(VanillaStageNames.triggerTutorial)]
public class TriggerTutorialStage(string nsp, string name)
    : TutorialStageBase(nsp, name, VanillaStrings.CONTEXT_ADVICE_TRIGGER_TUTORIAL, tutorialStrings)
{
    public static readonly NamespaceID ID = VanillaStageID.triggerTutorial;
    public static readonly VanillaLevelPropertyMeta<int> PROP_STATE = new("state");
    public static readonly VanillaLevelPropertyMeta<FrameTimer> PROP_TUTORIAL_TIMER = new("tutorialTimer");

    public static readonly string[] tutorialStrings =
    [
        "放置TNT！",
        "点击选中触发器！",
        "点击以触发TNT！",
        "干得漂亮！",
        "选中触发器！",
        "点击TNT蓝图！",
        "放置TNT，它会立即被触发！",
        "干得好！",
        "立即触发只限于一次性消耗类型的器械。",
        "如果你想交换这两个动作的效果，你可以在设置中更改。",
        "祝你好运！",
    ];

    private const float START_ENERGY = 900;
    private static readonly NamespaceID tnt = VanillaContraptionID.tnt;

    public override void OnStart(LevelEngine level)
    {
        base.OnStart(level);
        SetTutorialTimer(level, new FrameTimer(SHORT_WAIT));
        level.SetSeedSlotCount(1);
        level.FillSeedPacks([tnt]);
        level.SetStarshardActive(false);
        level.SetTriggerActive(true);
        level.SetBlueprintsActive(true);
        level.SetPickaxeActive(false);
        level.SetEnergy(START_ENERGY);
        StartState(level, 0);
    }

    protected override void OnStartState(LevelEngine level, int state)
    {
        switch (state)
        {
            case 0:
                level.AddBuff<TutorialTriggerDisableBuff>();
                PointToBlueprint(level, tnt);
                level.GetSeedPack(tnt)?.FullRecharge();
                break;
            case 1:
                level.RemoveBuffs<TutorialTriggerDisableBuff>();
                LockBlueprint(level, tnt);
                level.SetHintArrowPointToTrigger();
                break;
            case 2 or 6:
                level.HideHintArrow();
                break;
            case 3:
                level.AddBuff<TutorialTriggerDisableBuff>();
                StartTimer(level, LONG_WAIT);
                break;
            case 4:
                level.RemoveBuffs<TutorialTriggerDisableBuff>();
                level.SetHintArrowPointToTrigger();
                break;
            case 5:
                level.GetSeedPack(tnt)?.FullRecharge();
                UnlockBlueprint(level, tnt);
                PointToBlueprint(level, tnt);
                break;
            case 7 or 8 or 9 or 10:
                StartTimer(level, LONG_WAIT);
                break;
        }
    }

    public override void UpdateState(LevelEngine level)
    {
        switch (GetTutorialState(level))
        {
            case 0:
                if (level.GetHeldSeedEntityID() == tnt)
                    level.HideHintArrow();
                if (level.EntityExists(tnt))
                    StartState(level, 1);
                break;
            case 1:
                if (level.IsHoldingTrigger())
                    StartState(level, 2);
                else if (IsTNTTriggeredOrGone(level))
                    StartState(level, 3);
                break;
            case 2:
                if (IsTNTTriggeredOrGone(level))
                    StartState(level, 3);
                break;
            case 3 or 7 or 8 or 9 or 10:
                RunTimer(level);
                break;
            case 4:
                if (level.IsHoldingTrigger())
                    StartState(level, 5);
                break;
            case 5:
                if (IsHoldingInstantTNT(level))
                    StartState(level, 6);
                else if (!level.IsHoldingTrigger())
                    StartState(level, 4);
                break;
            case 6:
                if (HasIgnitedTNT(level))
                    StartState(level, 7);
                else if (!IsHoldingInstantTNT(level))
                    StartState(level, 4);
                break;
        }
    }

    public override void OnTimerStop(LevelEngine level)
    {
        if (GetTutorialState(level) == tutorialStrings.Length - 1)
            End(level);
        else
            base.OnTimerStop(level);
    }

    private static bool HasIgnitedTNT(LevelEngine level) =>
        level.EntityExists(static entity => entity.IsEntityOf(tnt) && IgnitableBehaviour.IsIgnited(entity));

    private static bool IsTNTTriggeredOrGone(LevelEngine level) => HasIgnitedTNT(level) || !level.EntityExists(tnt);

    private static bool IsHoldingInstantTNT(LevelEngine level) =>
        level.GetHeldItemData() is { } data && data.GetSeedEntityID(level) == tnt && data.IsInstantTrigger();

    private static void End(LevelEngine level)
    {
        BecomeStage(level, VanillaStageID.halloween7, ShowTools, VanillaTalkID.halloween7, 0);

        void ShowTools()
        {
            level.SetBlueprintsActive(true);
            level.SetPickaxeActive(true);
            level.SetStarshardActive(true);
            level.SetTriggerActive(true);
            Unlock(VanillaUnlockID.trigger);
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
