/*
 * Opens the choice, routes the view's events to their handlers and at the end hands the result to
 * the level. ShowBlueprintChoosePanel begins it and calls Refresh, which can also run again with
 * another offer. Clicks then change the row until StartLevel clears isChoosingBlueprints, and
 * ApplyChoose passes on the cards and artifacts and empties the state. Indexes sent by the view
 * refer to choosingBlueprints, for the plain panel and the command block panel alike.
 */
using Lumo.Platform.Pointers;

namespace Lumo.Levels.Parts;

/// <summary>Lets the player choose what to take into the level: blueprints first of all, and artifacts.</summary>
public sealed partial class LevelBlueprintChooseController : LevelControllerPart
{
    /// <summary>
    /// Set by ShowBlueprintChoosePanel and cleared by StartLevel once the warnings are confirmed.
    /// The cards outlive it until ApplyChoose.
    /// </summary>
    private bool isChoosingBlueprints;
    /// <summary>
    /// One bit for each open panel, so closing one leaves the marks of the others.
    /// </summary>
    private PanelFlags panelFlags;

    /// <summary>What is offered, in the almanac's order; null is a gap.</summary>
    private NamespaceID?[] choosingBlueprints = [];

    private LevelUIBlueprintChoose View => UI.BlueprintChoose;

    public override void Init(LevelController controller)
    {
        base.Init(controller);
        var view = View;
        view.SetViewLawnReturnBlockerActive(false);
        view.OnBlueprintItemPointerInteraction += OnBlueprintItemPointerInteraction;
        view.OnBlueprintItemSelect += OnBlueprintItemSelect;
        view.OnArtifactSlotClick += OnArtifactSlotClick;
        view.OnArtifactSlotPointerEnter += OnArtifactSlotPointerEnter;
        view.OnArtifactSlotPointerExit += _ => Controller.HideTooltip();
        view.OnCommandBlockPointerInteraction += OnCommandBlockPointerInteraction;
        view.OnCommandBlockSlotSelect += OnCommandBlockSlotSelect;
        view.OnCommandBlockPanelCancelClick += CloseCommandBlockPanel;
        view.OnStartClick += () => Unawaited.Do(StartLevel);
        view.OnViewLawnClick += ViewLawn;
        view.OnRepickClick += () => Unawaited.Do(RepickBlueprints);
        view.OnCancelChooseClick += UnloadAllBlueprints;
        view.OnViewAlmanacClick += controller.OpenAlmanac;
        view.OnViewStoreClick += controller.OpenStore;
        // ViewLawnRoutine polls this flag each frame; the click itself moves nothing.
        view.OnViewLawnReturnClick += () => viewLawnFinished = true;
        view.OnArtifactRepickButtonClick += () => Unawaited.Do(RepickArtifacts);
        view.OnArtifactChoosingItemClicked += ChooseArtifact;
        view.OnArtifactChoosingItemEnter += OnArtifactChoosingItemEnter;
        view.OnArtifactChoosingItemExit += _ => Controller.HideTooltip();
        view.OnArtifactChoosingBackClicked += CloseArtifactChoosePanel;
    }

    public override void UpdateFrame(float deltaTime, float simulationSpeed)
    {
        // A right click empties the row, but not while a panel, a dialog or an extra scene is
        // open, where the click is not meant for the row.
        if (!isChoosingBlueprints || chosenBlueprintControllers.Count == 0 || HasPanelFlags() || !Main.InputManager.GetMouseButtonDown(MouseButtons.RIGHT)
            || Main.Scene.HasDialog() || Controller.IsOpeningExtraScene())
            return;
        UnloadAllBlueprints();
        Level.PlaySound(LogicSoundID.tap);
    }

    /// <summary>Whether the player chooses now, and does not look at the lawn.</summary>
    public bool IsInteractable() => isChoosingBlueprints && !isViewingLawn;

    public bool HasPanelFlags() => panelFlags != PanelFlags.None;
    public void AddPanelFlag(PanelFlags flag) => panelFlags |= flag;
    public void RemovePanelFlag(PanelFlags flag) => panelFlags &= ~flag;
    public void ClearPanelFlags() => panelFlags = PanelFlags.None;

    /// <summary>Opens the choice among these.</summary>
    public void ShowBlueprintChoosePanel(NamespaceID[] blueprints)
    {
        View.SetSideUIBlend(0);
        View.SetBlueprintChooseBlend(0);
        isChoosingBlueprints = true;
        View.HideCommandBlockPanel();
        // A panel left open by an earlier choice would otherwise keep its flag and block the right
        // click.
        ClearPanelFlags();
        UI.SetBlueprintsSortingToChoosing(true);
        View.SetChosenBlueprintsVisible(true);
        InheritArtifacts();
        Refresh(blueprints);
        // Shown only after Refresh has filled the panel, so that the previous offer does not
        // appear.
        View.SetSideUIDisplaying(true);
        View.SetBlueprintChooseDisplaying(true);
    }

    /// <summary>Offers these instead. What was chosen stays, as far as it still can be.</summary>
    public void Refresh(NamespaceID[] blueprints)
    {
        // The view learns the number of slots before RebuildRow puts cards into them and asks for
        // their positions.
        View.SetChosenBlueprintsSlotCount(Level.GetSeedSlotCount());
        RefreshChosenArtifacts();
        RefreshBlueprints(blueprints);
    }

    /// <summary>Hands what was chosen to the level, once.</summary>
    public void ApplyChoose()
    {
        View.SetChosenBlueprintsVisible(false);
        if (choosingBlueprints.Length == 0)
            return;
        // The empty offer marks the choice as handed over, so a second call stops at the test
        // above and does not set up the level with an empty row.
        choosingBlueprints = [];
        // Must come before the row is destroyed, as the items are read from its cards. Innate ones
        // are included.
        Level.SetupBattleBlueprints(GetChooseItems());
        DestroyChosenBlueprints();
        // Empty slots are passed on as null, so that each artifact keeps its slot number.
        Level.ReplaceArtifacts([.. (chosenArtifacts ?? []).Select(static item => item?.id)]);
        chosenArtifacts = null;
    }

    public string GetChosenBlueprintTooltipError(int index)
    {
        if (chosenBlueprintControllers.ElementAtOrDefault(index) is not { } card)
            return string.Empty;
        // For an innate card the note that it is innate takes the place of any other message.
        return card.Innate ? Main.LanguageManager._(LogicStrings.INNATE) : GetBlueprintTooltipError(card.GetDefinitionID(), card.CommandBlock);
    }

    /// <summary>
    /// Stores the ID alone; the offer and the row do not go into the saved level state.
    /// </summary>
    protected override SerializableLevelControllerPart GetSerializable() => new SerializableLevelBlueprintChooseController { id = ID };

    private string GetBlueprintTooltipError(NamespaceID id, bool isCommandBlock)
    {
        // This reason comes first: an upgrade that is also not recommended is reported as
        // impossible to imitate.
        if (isCommandBlock && Game.GetSeedDefinition(id)?.IsUpgradeBlueprint() == true)
            return Main.LanguageManager._(LogicStrings.TOOLTIP_CANNOT_IMITATE_THIS_CONTRAPTION);
        return Level.IsBlueprintNotRecommmended(id) ? Main.LanguageManager._(LogicStrings.NOT_RECOMMONEDED_IN_LEVEL) : string.Empty;
    }

    private void OnBlueprintItemPointerInteraction(int index, PointerEvent pointer, PointerInteraction interaction, bool isCommandBlock)
    {
        if (interaction == PointerInteraction.Exit)
            Controller.HideTooltip();
        // A gap in the offer has no id and therefore shows no tooltip.
        if (interaction != PointerInteraction.Enter || choosingBlueprints.ElementAtOrDefault(index) is not { } id)
            return;
        if ((isCommandBlock ? View.GetCommandBlockChooseItem(index) : View.GetBlueprintChooseItem(index)) is { } card)
            ShowTooltip(card, id, isCommandBlock);
    }

    private void ShowTooltip(Blueprint card, NamespaceID id, bool isCommandBlock) => ShowTooltip(card, new TooltipContent(
        Main.ResourceManager.GetBlueprintName(id, isCommandBlock), GetBlueprintTooltipError(id, isCommandBlock), Main.ResourceManager.GetBlueprintTooltip(id)));

    private void ShowTooltip(ITooltipTarget target, TooltipContent content) =>
        Controller.ShowTooltip(new SimpleTooltipSource(Controller.GetCamera(), target, content));

    private void OnBlueprintItemSelect(int index, PointerEvent pointer, bool isCommandBlock)
    {
        // The second click of a double click is dropped, so one double click does not choose
        // twice.
        if (pointer.IsMouseButNotLeft || pointer.IsSecondClick || choosingBlueprints.ElementAtOrDefault(index) is not { } id)
            return;
        if (!isCommandBlock)
            ChooseBlueprint(id, false);
        else if (CanChooseCommandBlockBlueprint(id))
        {
            ChooseCommandBlockBlueprint(id);
            CloseCommandBlockPanel();
        }
    }
}
