using Lumo.Platform.Scenes;
using Lumo.View.Artifacts;
using Lumo.View.Blueprints;
using Lumo.View.Choosing;
using Lumo.View.Levels;

namespace Lumo.Look.Samples;

/// <summary>A level in its second wave, with eight blueprints.</summary>
internal static class LevelSamples
{
    private static readonly (string Model, string Cost, bool IsUpgrade, bool IsTriggered)[] cards =
    [
        ("dispenser", "100", false, false), ("furnace", "50", false, false), ("mine", "25", false, true), ("wall", "50", false, false),
        ("dispenser-frost", "175", false, false), ("moon-sensor", "75", true, true), ("furnace-soul", "125", true, false), ("thunder-drum", "200", true, false),
    ];

    public static void Fill(Stage stage, LevelUI ui)
    {
        ui.SetHeldItemTrigger(true, true);
        ui.SetHeldItemPosition(new(-1000, -1000));
    }

    public static void Fill(Stage stage, LevelUIPreset preset)
    {
        var bar = preset.Blueprints;
        bar.SetConveyorMode(false);
        bar.SetClassicBlueprintSlotCount(cards.Length + 1);
        bar.SetConveyorBlueprintSlotCount(10);
        for (var i = 0; i < cards.Length; i++)
        {
            var card = bar.CreateClassicBlueprint();
            bar.InsertClassicBlueprint(i, card);
            bar.ForceAlignBlueprint(i);
            Show(stage, card, i);
            card.SetHotkeyText($"{i + 1}");
            card.SetDisabled(i is 2 or 7);
            card.SetSelected(i == 0);
            card.SetRecharge(i is 2 or 7 ? 0.5f : 0);
            var ride = bar.ConveyBlueprint();
            bar.InsertConveyorBlueprint(i, ride);
            bar.SetConveyorBlueprintNormalizedPosition(i, i * 1.3f);
            Show(stage, ride, i);
        }
        preset.SetUIVisibleState(LevelUIPreset.VisibleState.InLevel);
        preset.SetEnergy("175");
        preset.SetMoney("1,250");
        preset.SetStarshardCount(2, 4);
        preset.SetPickaxeNumberText(new(true, "2/3", Color.White));
        preset.SetPickaxeHotkeyText("Q");
        preset.SetTriggerHotkeyText("E");
        preset.SetStarshardHotkeyText("W");
        preset.SetSpeedUpHotkeyText("F");
        preset.SetStarshardSelected(true);
        preset.SetLevelName("不眠夜 - 第 3 天");
        preset.SetDifficulty("普通");
        preset.SetSpeedUp(false);
        preset.SetLevelProgress(0.45f);
        preset.SetBannerProgresses([1, 0.4f, 0]);
        preset.SetBossProgressTemplate(new(new(264, 32), stage.Art.Get("progressbars/background"), stage.Art.Get("progressbars/frame"),
            stage.Art.Get("progressbars/nightmare"), stage.Art.Get("progressbars/nightmare_icon"), true, ProgressBarMode.Filled, new(8, 8, 8, 8), default));
        preset.SetBossProgress(0.7f);
        // Both can be seen: the boss's bar after a click on the menu button.
        preset.OnMenuButtonClick += () => preset.SetProgressBarMode(true);
        preset.OnSpeedUpButtonClick += () => preset.Blueprints.SetConveyorMode(!preset.Blueprints.IsConveyorMode());
        preset.SetArtifactCount(2);
        preset.SetArtifactIcon(0, stage.Art.Get("ui/starshard"));
        preset.SetArtifactIcon(1, stage.Art.Get("ui/coin"));
        preset.SetArtifactNumber(0, "3");
        preset.SetArtifactNumber(1, "");
        preset.ShowAdvice("把蓝图放到草坪上：先要发电，再要糖果。");
        preset.SetHintArrowPointToBlueprint(1);
        for (var i = 0; i < 120; i++)
            preset.UpdateFrame(1 / 60f);
    }

    public static void Fill(Stage stage, LevelUIBlueprintChoose choose)
    {
        choose.UpdateBlueprintChooseElements(new(true, true, true));
        var all = Enumerable.Range(0, 44).Select(i => new ChoosingBlueprintViewData(ViewOf(stage, i), false, i % 9 == 4, i % 9 == 4 ? 1 : 0)).ToArray();
        choose.UpdateBlueprintChooseItems(all);
        choose.UpdateCommandBlockChooseItems(all[..12]);
        choose.UpdateCommandBlockItem(all[3]);
        for (var i = 0; i < all.Length; i++)
            AddFigure(stage, choose.GetBlueprintChooseItem(i)!, i);
        choose.ResetArtifactSlotCount(3);
        choose.UpdateArtifactSlotAt(0, new(stage.Art.Get("ui/starshard")));
        choose.OnCommandBlockSlotSelect += _ => choose.ShowCommandBlockPanel();
        choose.OnCommandBlockPanelCancelClick += choose.HideCommandBlockPanel;
        choose.OnArtifactSlotClick += _ => choose.ShowArtifactChoosePanel([.. Enumerable.Range(0, 14).Select(i =>
            new ArtifactSelectItemViewData(false, stage.Art.Get(i % 2 == 0 ? "ui/starshard" : "ui/coin"), i == 1, i == 5))]);
    }

    private static void Show(Stage stage, Blueprint card, int index)
    {
        card.UpdateView(ViewOf(stage, index));
        AddFigure(stage, card, index);
    }

    private static BlueprintViewData ViewOf(Stage stage, int index)
    {
        var (_, cost, isUpgrade, isTriggered) = cards[index % cards.Length];
        var style = isUpgrade ? "upgrade" : "normal";
        return new(false, cost, null, isTriggered, false, stage.Art.Get($"blueprint/{style}"),
            stage.Art.Get($"blueprint/mobile_{style}"), stage.Art.Get($"blueprint/mobile_{style}_top"), stage.Art.Get($"blueprint/mobile_{style}_bottom"));
    }

    /// <summary>In the game pictures of the models are on the cards; here the models themselves.</summary>
    private static void AddFigure(Stage stage, Blueprint card, int index)
    {
        var figure = stage.Create($"models/{cards[index % cards.Length].Model}");
        figure.SetParent(card.iconImage!.Object, false);
        var size = card.mobileBackground is null ? 72f : 56f;
        (figure.LocalPosition, figure.LocalScale) = (new(0, -size * 0.36f, 0), new Vector3(size, size, 1));
    }
}
