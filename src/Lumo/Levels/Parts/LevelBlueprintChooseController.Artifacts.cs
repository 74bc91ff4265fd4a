namespace Lumo.Levels.Parts;

// A slot for each artifact that goes along.
public sealed partial class LevelBlueprintChooseController
{
    public const string CHOOSE_ARTIFACT = "选择制品";

    private const int NO_SLOT = -1;

    /// <summary>One for each slot; null is an empty one.</summary>
    private ArtifactChooseItem?[]? chosenArtifacts;
    private NamespaceID?[]? choosingArtifacts;
    private int choosingArtifactSlotIndex = NO_SLOT;

    /// <summary>Fills the slots as they were: in this run, or else in the last level.</summary>
    public void InheritArtifacts()
    {
        var innate = Game.GetInnateArtifacts();
        var before = Level.CurrentFlag > 0
            ? Level.GetArtifacts().OfType<Artifact>().Where(artifact => !innate.Contains(artifact.Definition.GetID())).Select(GetSource)
            : Main.SaveManager.GetLastSelection()?.artifacts?.Select(static item => item?.id) ?? [];
        chosenArtifacts =
        [
            .. innate.Select(static id => (ArtifactChooseItem?)new ArtifactChooseItem(id, true)),
            .. before.Select(static id => NamespaceID.IsValid(id) ? new ArtifactChooseItem(id) : (ArtifactChooseItem?)null),
        ];
        RemapChosenArtifacts(Level.GetArtifactSlotCount());

        static NamespaceID? GetSource(Artifact artifact) =>
            artifact.GetTransformSource() is { } source && NamespaceID.IsValid(source) ? source : artifact.Definition.GetID();
    }

    public void RefreshChosenArtifacts()
    {
        View.SetArtifactSlotsActive(Main.SaveManager.GetUnlockedArtifacts().Length > 0);
        View.SetArtifactRepickButtonActive(Main.SaveManager.GetLastSelection()?.artifacts is not null);
        var count = Level.GetArtifactSlotCount();
        View.ResetArtifactSlotCount(count);
        RemapChosenArtifacts(count);
        for (var i = 0; i < count; i++)
            UpdateArtifactSlot(i);
    }

    public void RemapChosenArtifacts(int slotCount) => Array.Resize(ref chosenArtifacts, slotCount);

    public void OpenChooseArtifactDialog(int slot)
    {
        choosingArtifactSlotIndex = slot;
        var offer = new List<NamespaceID?>();
        Main.AlmanacManager.GetOrderedArtifactsByAlmanac(Main.SaveManager.GetUnlockedArtifacts(), offer);
        choosingArtifacts = [.. offer];
        View.ShowArtifactChoosePanel(Array.ConvertAll(choosingArtifacts, id => id is null ? ArtifactSelectItemViewData.Empty : new ArtifactSelectItemViewData
        {
            icon = GetArtifactIcon(id),
            selected = Array.Exists(chosenArtifacts!, item => item?.id == id),
            disabled = !CanChooseArtifact(id),
        }));
        AddPanelFlag(PanelFlags.Artifact);
        Main.SoundManager.Play2D(LogicSoundID.tap);
    }

    public bool CanChooseArtifact(NamespaceID? id) =>
        NamespaceID.IsValid(id) && !Array.Exists(chosenArtifacts ?? [], item => item is { innate: true } && item.Value.id == id);

    /// <summary>Puts an artifact into the open slot, from wherever it was; a second time takes it out.</summary>
    public void ChooseArtifact(int index)
    {
        if (chosenArtifacts is null || choosingArtifacts?.ElementAtOrDefault(index) is not { } id || !CanChooseArtifact(id))
            return;
        var slot = choosingArtifactSlotIndex;
        var wasThere = chosenArtifacts.ElementAtOrDefault(slot)?.id == id;
        for (var i = 0; i < chosenArtifacts.Length; i++)
        {
            if (chosenArtifacts[i]?.id == id)
                SetChosenArtifact(i, null);
        }
        SetChosenArtifact(slot, wasThere ? null : id);
        Controller.HideTooltip();
        CloseArtifactChoosePanel();
        Level.PlaySound(LogicSoundID.tap);
    }

    public void SetChosenArtifact(int slot, NamespaceID? id)
    {
        if (chosenArtifacts is null || (uint)slot >= (uint)chosenArtifacts.Length)
            return;
        chosenArtifacts[slot] = NamespaceID.IsValid(id) ? new ArtifactChooseItem(id) : null;
        UpdateArtifactSlot(slot);
    }

    public void CloseArtifactChoosePanel()
    {
        View.HideArtifactChoosePanel();
        (choosingArtifacts, choosingArtifactSlotIndex) = (null, NO_SLOT);
        RemovePanelFlag(PanelFlags.Artifact);
    }

    public Sprite? GetArtifactIcon(NamespaceID? id) => Main.GetFinalSprite(Game.GetArtifactDefinition(id)?.GetSpriteReference());

    public string GetChosenArtifactTooltipError(int slot) =>
        chosenArtifacts?.ElementAtOrDefault(slot) is { innate: true } ? Main.LanguageManager._(LogicStrings.INNATE) : string.Empty;

    private void UpdateArtifactSlot(int slot) => View.UpdateArtifactSlotAt(slot, new ArtifactViewData { sprite = GetArtifactIcon(chosenArtifacts?[slot]?.id) });

    private void OnArtifactSlotClick(int slot)
    {
        if (chosenArtifacts?.ElementAtOrDefault(slot) is not { innate: true })
            OpenChooseArtifactDialog(slot);
    }

    private void OnArtifactSlotPointerEnter(int slot)
    {
        if (View.GetArtifactSlotAt(slot) is not { } view)
            return;
        ShowTooltip(view, chosenArtifacts?.ElementAtOrDefault(slot) is { } item
            ? GetArtifactContent(item.id, GetChosenArtifactTooltipError(slot))
            : new TooltipContent(Main.LanguageManager._(CHOOSE_ARTIFACT), null, null));
    }

    private void OnArtifactChoosingItemEnter(int index)
    {
        if (choosingArtifacts?.ElementAtOrDefault(index) is not { } id)
            return;
        if (View.GetArtifactSelectItem(index) is { } item)
            ShowTooltip(item, GetArtifactContent(id, null));
        else
            Controller.HideTooltip();
    }

    private TooltipContent GetArtifactContent(NamespaceID id, string? error) =>
        new(Main.ResourceManager.GetArtifactName(id), error, Main.ResourceManager.GetArtifactTooltip(id));
}
