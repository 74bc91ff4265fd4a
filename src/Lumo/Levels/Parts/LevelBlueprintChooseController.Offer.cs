/*
 * Fills the panel of offered cards and keeps its marks in step with the row. RefreshBlueprints
 * replaces choosingBlueprints, rebuilds the row from what was chosen before, and then sends back
 * what is no longer offered. Later changes of the row come in through UpdateOffer, which marks a
 * single card or the command block slot.
 */
namespace Lumo.Levels.Parts;

// The panel with all that can be chosen.
public sealed partial class LevelBlueprintChooseController
{
    private void RefreshBlueprints(NamespaceID[] blueprints)
    {
        // Taken before RebuildRow destroys the cards. Innate ones are left out, as RebuildRow asks
        // the game for them anew.
        BlueprintChooseItem[] before = [.. GetChooseItems().Where(static item => !item.innate)];
        var offer = new List<NamespaceID?>();
        Main.AlmanacManager.GetOrderedContraptionsByAlmanac(blueprints, offer);
        choosingBlueprints = [.. offer];
        View.UpdateBlueprintChooseItems(
            Array.ConvertAll(choosingBlueprints, id => Main.AlmanacManager.GetChoosingBlueprintViewData(id, Level.IsEndless(), false)));
        View.UpdateCommandBlockItem(Main.AlmanacManager.GetChoosingBlueprintViewData(VanillaContraptionID.commandBlock, Level.IsEndless(), false));

        RebuildRow(before);
        for (var i = 0; i < choosingBlueprints.Length; i++)
            UpdateOfferAt(i);
        UpdateCommandBlockItem();
        UpdateElements();
        // Runs backwards, because each card sent back shifts those behind it.
        for (var i = chosenBlueprintControllers.Count - 1; i >= 0; i--)
        {
            if (!chosenBlueprintControllers[i].Innate && !IsOffered(chosenBlueprintControllers[i].GetDefinitionID()))
                UnchooseBlueprint(i);
        }
    }

    private bool IsOffered(NamespaceID id) => Array.IndexOf(choosingBlueprints, id) >= 0;

    private void RebuildRow(BlueprintChooseItem[] before)
    {
        DestroyChosenBlueprints();
        // Innate cards come first and so win when slots are short: with 2 innate, 8 earlier cards
        // and 9 slots, the last earlier one is dropped.
        BlueprintChooseItem[] items = [.. Game.GetInnateBlueprints().Select(static id => new BlueprintChooseItem(id, innate: true)), .. before];
        foreach (var item in items.Take(Level.GetSeedSlotCount()))
            CreateChosenBlueprint(chosenBlueprintControllers.Count, item);
    }

    private void UpdateElements()
    {
        var saves = Main.SaveManager;
        View.UpdateBlueprintChooseElements(new BlueprintChoosePanelViewData
        {
            canViewLawn = Level.CurrentFlag > 0,
            hasCommandBlock = saves.IsCommandBlockUnlocked(),
            canRepick = saves.GetLastSelection() is not null,
        });
        View.SetBlueprintChooseViewAlmanacButtonActive(saves.IsAlmanacUnlocked());
        View.SetBlueprintChooseViewStoreButtonActive(saves.IsStoreUnlocked());
    }

    private void UpdateOffer(NamespaceID id, bool isCommandBlock)
    {
        if (isCommandBlock)
            UpdateCommandBlockItem();
        else
            UpdateOfferAt(Array.IndexOf(choosingBlueprints, id));
    }

    private void UpdateOfferAt(int index)
    {
        // An id that is not offered arrives here as index -1, which yields null and ends the call,
        // as a gap does.
        if (choosingBlueprints.ElementAtOrDefault(index) is not { } id || View.GetBlueprintChooseItem(index) is not { } card)
            return;
        // Asks for the plain card only, so imitating a contraption does not mark its own card as
        // chosen.
        var isChosen = IsChosen(id, false);
        card.SetDisabled(isChosen);
        card.SetSelected(isChosen);
        card.SetRecharge(isChosen || Level.IsBlueprintNotRecommmended(id) ? 1 : 0);
    }
}
