/*
 * Puts a command block card, which imitates another contraption, into the row. A click on its slot
 * either imitates the last chosen card at once or opens a panel made from choosingBlueprints, and
 * both ways end in ChooseBlueprint with the command block flag set. Whether one is taken already
 * is read from the row each time, and the look of the slot follows from that.
 */
using Lumo.Platform.Pointers;

namespace Lumo.Levels.Parts;

// The command block imitates one other contraption.
public sealed partial class LevelBlueprintChooseController
{
    public bool CanChooseCommandBlock() =>
        !chosenBlueprintControllers.Exists(static card => card.CommandBlock) && chosenBlueprintControllers.Count < Level.GetSeedSlotCount();

    public bool CanChooseCommandBlockBlueprint(NamespaceID id) =>
        Game.GetSeedDefinition(id) is { } definition && !definition.IsUpgradeBlueprint() && IsOffered(id);

    public void ChooseCommandBlockBlueprint(NamespaceID id) => ChooseBlueprint(id, true);

    public void ShowCommandBlockPanel()
    {
        View.ShowCommandBlockPanel();
        // While this flag is set, HasPanelFlags is true, and so a right click in UpdateFrame does
        // not empty the row.
        AddPanelFlag(PanelFlags.CommandBlock);
        // ConvertAll keeps the gaps as empty items, so an index in this panel is the same index in
        // choosingBlueprints.
        View.UpdateCommandBlockChooseItems(Array.ConvertAll(choosingBlueprints, GetCommandBlockViewData));
    }

    public void UpdateCommandBlockItem()
    {
        if (View.GetCommandBlockSlotBlueprint() is not { } card)
            return;
        var isChosen = chosenBlueprintControllers.Exists(static chosen => chosen.CommandBlock);
        card.SetDisabled(isChosen);
        card.SetRecharge(isChosen ? 1 : 0);
    }

    private ChoosingBlueprintViewData GetCommandBlockViewData(NamespaceID? id)
    {
        if (id is null || Game.GetSeedDefinition(id) is not { } definition)
            return ChoosingBlueprintViewData.Empty;
        var viewData = Main.AlmanacManager.GetChoosingBlueprintViewData(id, Level.IsEndless(), true);
        // An upgrade is disabled and shows a full recharge. One that is merely not recommended
        // gets the recharge too, but can still be picked.
        return viewData with
        {
            blueprint = viewData.blueprint with { iconGrayscale = true },
            disabled = definition.IsUpgradeBlueprint(),
            recharge = definition.IsUpgradeBlueprint() || Level.IsBlueprintNotRecommmended(id) ? 1 : 0,
        };
    }

    private void CloseCommandBlockPanel()
    {
        View.HideCommandBlockPanel();
        RemovePanelFlag(PanelFlags.CommandBlock);
    }

    private void OnCommandBlockSlotSelect(PointerEvent pointer)
    {
        if (pointer.IsMouseButNotLeft || !CanChooseCommandBlock())
            return;
        // With PREVIOUS and a row of A, B, a click imitates B. If the row is empty or B is an
        // upgrade, the panel opens instead.
        if (Main.OptionsManager.GetCommandBlockMode() == CommandBlockModes.PREVIOUS
            && chosenBlueprintControllers.LastOrDefault() is { CommandBlock: false } last && CanChooseCommandBlockBlueprint(last.GetDefinitionID()))
            ChooseCommandBlockBlueprint(last.GetDefinitionID());
        else
            ShowCommandBlockPanel();
    }

    private void OnCommandBlockPointerInteraction(PointerEvent pointer, PointerInteraction interaction)
    {
        if (interaction == PointerInteraction.Exit)
            Controller.HideTooltip();
        else if (interaction == PointerInteraction.Enter && View.GetCommandBlockSlotBlueprint() is { } card)
            ShowTooltip(card, VanillaContraptionID.commandBlock, false);
    }
}
