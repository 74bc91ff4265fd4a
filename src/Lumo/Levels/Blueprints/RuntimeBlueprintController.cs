/*
 * Connects a card to the SeedPack it stands for in a running level. Init stores the pack before
 * the base class draws the card and attaches the handlers; from then on the pack's events and the
 * per-frame update keep view and model in step with it. It also lets held items target the card,
 * and saves the model's state together with whatever the derived class adds.
 */
using Lumo.Platform.Pointers;

namespace Lumo.Levels.Blueprints;

/// <summary>The card of a blueprint that can be used in the running level.</summary>
public abstract class RuntimeBlueprintController : BlueprintController, ILevelRaycastReceiver
{
    /// <summary>
    /// No valid place, so that the first frame of a card with an index from 0 up sets its hotkey
    /// text.
    /// </summary>
    private int lastIndex = -1;

    public SeedPack SeedPack { get; private set; } = null!;

    public virtual void Init(LevelController controller, Blueprint card, int index, SeedPack seedPack)
    {
        // Must precede InitBlueprint, which reads the pack to draw the card and, if the controller
        // is enabled, subscribes to its events.
        SeedPack = seedPack;
        card.Object.Name = seedPack.GetDefinitionID().ToString();
        InitBlueprint(controller, card, index);
    }

    /// <summary>One tick of the battle.</summary>
    public virtual void UpdateFixed() => GetModel()?.UpdateFixed();

    /// <param name="deltaTime">Seconds of the level's own time.</param>
    public virtual void UpdateFrame(float deltaTime)
    {
        UpdateView();
        if (GetModel() is { } model)
        {
            model.UpdateFrame(deltaTime);
            model.UpdateAnimators(deltaTime);
        }
        // The hotkey depends on the place, so the text is renewed only when the card moved. After
        // a change of key bindings or options, ForceUpdateBlueprintHotkeyText has to be called
        // instead.
        if (Index == lastIndex)
            return;
        lastIndex = Index;
        ForceUpdateBlueprintHotkeyText();
    }

    public void ForceUpdateBlueprintHotkeyText() => GetBlueprintUI().SetHotkeyText(GetHotkeyText());

    public bool CanPick() => SeedPack.CanPick();
    public bool CanPick(out string? errorMessage) => SeedPack.CanPick(out errorMessage);
    public override SeedDefinition GetSeedDefinition() => SeedPack.Definition;
    public override bool IsCommandBlock() => SeedPack.IsCommandBlock();
    public override BlueprintViewData GetBlueprintViewData() => Main.ResourceManager.GetBlueprintViewData(SeedPack);

    public override TooltipContent GetTooltipViewData() => base.GetTooltipViewData() with
    {
        error = !CanPick(out var message) && !string.IsNullOrEmpty(message)
            ? Main.LanguageManager._p(LogicStrings.CONTEXT_BLUEPRINT_ERROR, message)
            : string.Empty,
    };

    /// <summary>Whether what the player holds would do something to it at once.</summary>
    public virtual bool ShouldBlueprintTwinkle() =>
        SeedPack.IsTwinkling()
        || (SeedPack.Level.IsHoldingTrigger() && SeedPack.CanInstantTrigger())
        || (SeedPack.Level.IsHoldingStarshard() && SeedPack.WillInstantEvoke());

    public abstract bool IsInConveyor();

    public SerializableBlueprintController ToSerializable()
    {
        // The derived class creates the object with its own values, and the model's state is added
        // here. It stays null for a card without a model.
        var seri = CreateSerializable();
        seri.model = GetModel()?.ToSerializable();
        return seri;
    }

    public void LoadFromSerializable(SerializableBlueprintController seri)
    {
        if (GetModel() is { } model && seri.model is not null)
        {
            model.LoadFromSerializable(seri.model);
            // The loaded model state may not match the pack's insertions, so they are applied
            // again afterwards.
            UpdateModelInsertions();
        }
        // Runs even if there is no model or none was saved, so the derived class's own values are
        // restored regardless.
        LoadSerializable(seri);
    }

    bool ILevelRaycastReceiver.IsValidReceiver(LevelEngine level, HeldItemDefinition? definition, IHeldItemData? data, PointerEvent pointer) =>
        definition is not null && data is not null && Index >= 0
        && definition.IsValidFor(new HeldItemTargetBlueprint(level, Index, IsInConveyor()), data, InputHelper.GetPointerDataFromPointerId(pointer.PointerId));

    /// <summary>
    /// Layer and order come from a sorting group found through the card's parents, with 0 for both
    /// if there is none.
    /// </summary>
    int ILevelRaycastReceiver.GetSortingLayer() => FindSorting()?.SortingLayerID ?? 0;
    int ILevelRaycastReceiver.GetSortingOrder() => FindSorting()?.SortingOrder ?? 0;

    protected abstract SerializableBlueprintController CreateSerializable();
    protected abstract void LoadSerializable(SerializableBlueprintController seri);

    protected override void OnActive()
    {
        base.OnActive();
        SeedPack.OnDefinitionChanged += OnDefinitionChanged;
        SeedPack.OnModelInsertionAdded += OnModelInsertionAdded;
        SeedPack.OnModelInsertionRemoved += OnModelInsertionRemoved;
        SeedPack.SetModelInterface(CardModelInterface);
        // Insertions that were added or removed while the controller was inactive raised no
        // handler here, so the whole set is taken over once; after that the events carry single
        // changes.
        UpdateModelInsertions();
    }

    protected override void OnDeactive()
    {
        // Undoes OnActive in reverse order, so the pack no longer reaches this card's model once
        // the controller is inactive.
        SeedPack.SetModelInterface(null);
        SeedPack.OnModelInsertionRemoved -= OnModelInsertionRemoved;
        SeedPack.OnModelInsertionAdded -= OnModelInsertionAdded;
        SeedPack.OnDefinitionChanged -= OnDefinitionChanged;
        base.OnDeactive();
    }

    private void OnDefinitionChanged(SeedDefinition definition) => UpdateView();
    private void OnModelInsertionAdded(ModelInsertion insertion) => GetModel()?.AddModelInsertion(insertion);
    private void OnModelInsertionRemoved(ModelInsertion insertion) => GetModel()?.RemoveModelInsertion(insertion.key);
    private void UpdateModelInsertions() => GetModel()?.UpdateModelInsertions(SeedPack.GetModelInsertions());

    private string GetHotkeyText()
    {
        // An empty text clears the label: on mobile, with the indicators switched off, or, below,
        // for a place without a key.
        if (Main.IsMobile() || !Main.OptionsManager.ShowHotkeyIndicators())
            return string.Empty;
        var key = Main.OptionsManager.GetBlueprintKeyBinding(Index);
        return key == Platform.Input.KeyCode.None ? string.Empty : Main.InputManager.GetKeyCodeName(key);
    }

    private Platform.Rendering.SortingGroup? FindSorting() => Object.GetInParents<Platform.Rendering.SortingGroup>();
}
