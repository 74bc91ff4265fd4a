namespace Lumo.Vanilla.GameContent.Stages;

/// <summary>The third lesson: triggering what stands, and what is still in the hand.</summary>
[AutoStageDefinition(VanillaStageNames.triggerTutorial)]
public class TriggerTutorialStage(string nsp, string name)
    : TutorialStageBase(nsp, name, PROP_STATE, PROP_TUTORIAL_TIMER, VanillaStrings.CONTEXT_ADVICE_TRIGGER_TUTORIAL, steps)
{
    public static readonly NamespaceID ID = VanillaStageID.triggerTutorial;
    public static readonly VanillaLevelPropertyMeta<int> PROP_STATE = new("state");
    public static readonly VanillaLevelPropertyMeta<FrameTimer> PROP_TUTORIAL_TIMER = new("tutorialTimer");

    private const float START_ENERGY = 900;
    private const int PICK_TRIGGER = 1;
    private const int WELL_DONE = 3;
    private const int TAKE_TRIGGER = 4;

    private static readonly NamespaceID tnt = VanillaContraptionID.tnt;

    private static readonly TutorialStep[] steps =
    [
        new("放置TNT！")
        {
            Start = static level =>
            {
                level.AddBuff<TutorialTriggerDisableBuff>();
                ReloadTNT(level);
            },
            Update = static level => PointToBlueprintUntilHeld(level, tnt),
            Goal = static level => level.EntityExists(tnt),
        },
        new("点击选中触发器！")
        {
            Start = static level =>
            {
                level.RemoveBuffs<TutorialTriggerDisableBuff>();
                LockBlueprint(level, tnt);
                level.SetHintArrowPointToTrigger();
            },
            Goal = static level => level.IsHoldingTrigger(),
            Detour = static level => IsTNTTriggeredOrGone(level) ? WELL_DONE : null,
        },
        new("点击以触发TNT！")
        {
            Start = static level => level.HideHintArrow(),
            Goal = IsTNTTriggeredOrGone,
            Detour = static level => level.IsHoldingTrigger() ? null : PICK_TRIGGER,
        },
        new("干得漂亮！")
        {
            Start = static level => level.AddBuff<TutorialTriggerDisableBuff>(),
            Time = LONG_WAIT,
        },
        new("选中触发器！")
        {
            Start = static level =>
            {
                level.RemoveBuffs<TutorialTriggerDisableBuff>();
                level.SetHintArrowPointToTrigger();
            },
            Goal = static level => level.IsHoldingTrigger(),
        },
        new("点击TNT蓝图！")
        {
            Start = static level =>
            {
                ReloadTNT(level);
                UnlockBlueprint(level, tnt);
                PointToBlueprint(level, tnt);
            },
            Goal = IsHoldingInstantTNT,
            Detour = static level => level.IsHoldingTrigger() ? null : TAKE_TRIGGER,
        },
        new("放置TNT，它会立即被触发！")
        {
            Start = static level => level.HideHintArrow(),
            Goal = HasIgnitedTNT,
            Detour = static level => IsHoldingInstantTNT(level) ? null : TAKE_TRIGGER,
        },
        new("干得好！") { Time = LONG_WAIT },
        new("立即触发只限于一次性消耗类型的器械。") { Time = LONG_WAIT },
        new("如果你想交换这两个动作的效果，你可以在设置中更改。") { Time = LONG_WAIT },
        new("祝你好运！") { Time = LONG_WAIT },
    ];

    public static readonly string[] tutorialStrings = [.. steps.Select(static step => step.Advice)];

    public override void OnStart(LevelEngine level)
    {
        base.OnStart(level);
        SetTutorialTimer(level, new FrameTimer(SHORT_WAIT));
        level.GiveBlueprints(tnt);
        level.SetStarshardActive(false);
        level.SetTriggerActive(true);
        level.SetBlueprintsActive(true);
        level.SetPickaxeActive(false);
        level.SetEnergy(START_ENERGY);
        StartState(level, 0);
    }

    private static void ReloadTNT(LevelEngine level) => level.GetSeedPack(tnt)?.FullRecharge();

    private static bool HasIgnitedTNT(LevelEngine level) =>
        level.EntityExists(static entity => entity.IsEntityOf(tnt) && IgnitableBehaviour.IsIgnited(entity));

    private static bool IsTNTTriggeredOrGone(LevelEngine level) => HasIgnitedTNT(level) || !level.EntityExists(tnt);

    private static bool IsHoldingInstantTNT(LevelEngine level) =>
        level.GetHeldItemData() is { } data && data.GetSeedEntityID(level) == tnt && data.IsInstantTrigger();

    protected override void End(LevelEngine level)
    {
        BecomeStage(level, VanillaStageID.halloween7, ShowTools, VanillaTalkID.halloween7, 0);

        void ShowTools()
        {
            level.SetBlueprintsActive(true);
            level.SetPickaxeActive(true);
            level.SetStarshardActive(true);
            level.SetTriggerActive(true);
            Global.Saves.UnlockAndSave(VanillaUnlockID.trigger);
        }
    }
}
