/*
 * Ends the choice, or fills it from the last saved selection. StartLevel asks for confirmation,
 * stores the selection, runs the callback and starts the camera transition; the row itself is
 * handed to the level by ApplyChoose. The repick methods check the whole saved list first and
 * change nothing if any entry is refused. What is saved leaves out innate items, and the Replace
 * methods rely on those standing at the front.
 */
using System.Collections;
using Lumo.Platform.Routines;

namespace Lumo.Levels.Parts;

// The choice is made, or made as it was the last time.
public sealed partial class LevelBlueprintChooseController
{
    public const string WARNING_SELECTED_BLUEPRINTS_NOT_FULL = "你没有携带满蓝图，确认要继续吗？";
    public const string REPLACE_ERROR_DUPLICATE_BLUEPRINTS = "上一次选择的蓝图中包含多个相同的器械。";
    public const string REPLACE_ERROR_CONTRAPTION_LOCKED = "上一次选择的蓝图中包含未解锁的器械。";
    public const string REPLACE_ERROR_DUPLICATE_ARTIFACTS = "上一次选择的制品中包含多个相同的制品。";
    public const string REPLACE_ERROR_ARTIFACT_LOCKED = "上一次选择的制品中包含未解锁的制品。";

    /// <summary>The reason why the last choice cannot be made again, or null.</summary>
    public string? ValidateReplaceBlueprints(BlueprintChooseSaveItem[] items)
    {
        // Duplicates are reported before locked items. The test rests on the equality of the save
        // items.
        if (items.Distinct().Count() < items.Length)
            return REPLACE_ERROR_DUPLICATE_BLUEPRINTS;
        var saves = Main.SaveManager;
        // An entry without an id passes the lock test here; RepickBlueprints drops it afterwards.
        return Array.Exists(items, item => (item.id is not null && !saves.IsContraptionUnlocked(item.id))
            || (item.isCommandBlock && !saves.IsCommandBlockUnlocked()))
            ? REPLACE_ERROR_CONTRAPTION_LOCKED
            : null;
    }

    /// <inheritdoc cref="ValidateReplaceBlueprints"/>
    public string? ValidateReplaceArtifacts(ArtifactSelectionItem[] items)
    {
        if (items.Distinct().Count() < items.Length)
            return REPLACE_ERROR_DUPLICATE_ARTIFACTS;
        return Array.Exists(items, item => NamespaceID.IsValid(item.id) && !Main.SaveManager.IsArtifactUnlocked(item.id))
            ? REPLACE_ERROR_ARTIFACT_LOCKED
            : null;
    }

    /// <summary>Puts these behind the innate ones. Cards that are there already only change places.</summary>
    public void ReplaceBlueprints(BlueprintChooseSaveItem[] items)
    {
        // The swaps below move views within the row, so cards still flying in have to land first.
        ClearMovingBlueprints();
        var innateCount = chosenBlueprintControllers.Count(static card => card.Innate);
        BlueprintChooseSaveItem[] targets = [.. items.Take(Level.GetSeedSlotCount() - innateCount)];
        for (var i = chosenBlueprintControllers.Count - 1; i >= 0; i--)
        {
            var card = chosenBlueprintControllers[i];
            if (!card.Innate && !Array.Exists(targets, card.CompareChooseSaveItem))
                UnloadBlueprint(i);
        }
        // Example with innate I, a row of I A B C and targets C, D, A: B was sent back above,
        // leaving I A C. C is swapped to place 1, giving I C A. D is loaded at 2, giving I C D A.
        // A then already stands at 3. Ids must not be null here, as LoadBlueprint gets them
        // unchecked.
        for (var i = 0; i < targets.Length; i++)
        {
            var target = targets[i];
            // A target without a definition adds no card, so the row can be shorter than counted;
            // Min keeps the place within it.
            var place = Math.Min(innateCount + i, chosenBlueprintControllers.Count);
            if (chosenBlueprintControllers.FindIndex(card => !card.Innate && card.CompareChooseSaveItem(target)) is >= 0 and var index)
                SwapChosenBlueprints(index, place);
            else
                LoadBlueprint(place, new BlueprintChooseItem(target.id!, target.isCommandBlock));
        }
    }

    /// <summary>Puts these behind the innate ones, and nothing into the slots that are left.</summary>
    public void ReplaceArtifacts(ArtifactSelectionItem[] items)
    {
        var innateCount = chosenArtifacts?.Count(static item => item is { innate: true }) ?? 0;
        // With null chosenArtifacts the comparison is false and nothing happens. With 3 slots, 1
        // innate and one item P, slot 1 gets P and slot 2 gets null.
        for (var slot = innateCount; slot < chosenArtifacts?.Length; slot++)
            SetChosenArtifact(slot, items.ElementAtOrDefault(slot - innateCount)?.id);
    }

    private async Task StartLevel()
    {
        var chosen = GetChooseItems();
        // Tested again after the wait, because a second click may have started the level while a
        // dialog was open. Clearing the flag below lets just one call through.
        if (!isChoosingBlueprints || !await ConfirmWarnings(chosen) || !isChoosingBlueprints)
            return;
        isChoosingBlueprints = false;
        Main.SaveManager.SetLastSelection(new BlueprintSelection(
            [.. chosen.Where(static item => !item.innate).Select(static item => item.ToSaveItem())],
            [.. (chosenArtifacts ?? []).Where(static item => item is { innate: false } && NamespaceID.IsValid(item.Value.id))
                .Select(static item => new ArtifactSelectionItem(item!.Value.id))]));
        // Runs before SaveToFile, so that save data changed by a handler is written as well.
        Game.RunCallback(LogicLevelCallbacks.POST_BLUEPRINT_SELECTION, new(Level, chosen));
        Main.SaveManager.SaveToFile();
        _ = Run(StartTransition());
    }

    private async Task<bool> ConfirmWarnings(BlueprintChooseItem[] chosen)
    {
        // Turning the warnings off also skips the callback that collects further ones.
        if (Main.OptionsManager.AreBlueprintChooseWarningsDisabled())
            return true;
        var warnings = new List<string>();
        // Innate cards count as well: 9 cards in 10 slots bring this warning, whoever put them
        // there.
        if (chosen.Length < Level.GetSeedSlotCount())
            warnings.Add(Main.LanguageManager._(WARNING_SELECTED_BLUEPRINTS_NOT_FULL));
        Game.RunCallback(LogicLevelCallbacks.GET_BLUEPRINT_WARNINGS, new(Level, [.. choosingBlueprints.OfType<NamespaceID>()], chosen, warnings));
        foreach (var warning in warnings)
        {
            // One dialog follows another, and the first refusal ends the start. Entries are shown
            // as they stand, so they must be translated when they are added.
            if (!await Main.Scene.ShowDialogSelectAsync(Main.LanguageManager._(LogicStrings.WARNING), warning))
                return false;
        }
        return true;
    }

    private IEnumerator StartTransition()
    {
        View.SetBlueprintChooseDisplaying(false);
        UI.SetReceiveRaycasts(false);
        yield return new WaitSeconds(1);
        yield return Controller.GameStartToLawnTransition();
    }

    private async Task RepickBlueprints()
    {
        if (Main.SaveManager.GetLastSelection()?.blueprints is not { } items)
            return;
        // One locked or repeated entry refuses the whole selection, and the row stays as it is.
        if (ValidateReplaceBlueprints(items) is { } error)
            await ShowError(error);
        else
            ReplaceBlueprints([.. items.Where(static item => NamespaceID.IsValid(item.id))]);
    }

    private async Task RepickArtifacts()
    {
        if (Main.SaveManager.GetLastSelection()?.artifacts is not { } items)
            return;
        // Entries without a valid id are dropped, so later artifacts move up into the earlier
        // slots.
        if (ValidateReplaceArtifacts(items) is { } error)
            await ShowError(error);
        else
            ReplaceArtifacts([.. items.Where(static item => NamespaceID.IsValid(item.id))]);
    }

    private Task ShowError(string error) => Main.Scene.ShowDialogMessageAsync(Main.LanguageManager._(LogicStrings.ERROR), Main.LanguageManager._(error));
}
