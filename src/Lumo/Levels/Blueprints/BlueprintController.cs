/*
 * Ties a blueprint's card to its level controller: it draws the card, sets up the model on it and
 * shows a tooltip while the pointer is over it. Derived classes supply the seed definition and
 * call InitBlueprint once that is in place. Event handlers are attached only while the controller
 * is both initialised and enabled, which UpdateActive works out whenever either changes.
 */
using Lumo.Platform.Pointers;
using Lumo.Platform.Scenes;

namespace Lumo.Levels.Blueprints;

/// <summary>Fills a blueprint's card with what it shows. It lies on the card, and never changes to another blueprint.</summary>
public abstract class BlueprintController : GameComponent
{
    private IModelInterface modelInterface = null!;
    private ITooltipSource tooltipSource = null!;
    private Blueprint ui = null!;
    private bool inited;
    /// <summary>
    /// The state that the handlers were last switched to. It keeps OnActive and OnDeactive strictly
    /// alternating, so that no event is subscribed twice.
    /// </summary>
    private bool lastActive;

    /// <summary>Its place among the others.</summary>
    [Platform.Templates.NotAuthored]
    public int Index { get; set; }
    public LevelController Controller { get; private set; } = null!;

    protected IModelInterface CardModelInterface => modelInterface;

    public Model? GetModel() => ui.Model.Exists() ? ui.Model : null;
    public Blueprint GetBlueprintUI() => ui;

    /// <summary>Only the first time counts.</summary>
    public virtual void InitBlueprint(LevelController controller, Blueprint card, int index)
    {
        if (inited)
            return;
        (Controller, ui, Index) = (controller, card, index);
        modelInterface = new BlueprintModelInterface(this);
        tooltipSource = new BlueprintTooltipSource(this);
        // Calls GetBlueprintViewData, which asks the derived class for its definition, so a
        // derived class must have stored that before it calls InitBlueprint.
        UpdateView();
        if (GetModel() is { } model)
            model.Init(null, controller.GetCamera(), 0);
        // Set only now, when the card and controller are stored. OnEnable may have run earlier
        // without effect, so UpdateActive has to be called again here.
        inited = true;
        UpdateActive();
    }

    /// <summary>Lets the blueprint go, right before its card does.</summary>
    public void Unload()
    {
        // Detaches the handlers while the card is still there. A later OnDisable then finds
        // nothing changed and does not detach them again.
        inited = false;
        UpdateActive();
    }

    public void UpdateView() => ui.UpdateView(GetBlueprintViewData());

    public virtual BlueprintViewData GetBlueprintViewData() =>
        Main.ResourceManager.GetBlueprintViewData(GetSeedDefinition(), Controller.GetEngine().IsEndless(), IsCommandBlock());

    public virtual TooltipContent GetTooltipViewData() =>
        new(Main.ResourceManager.GetBlueprintName(GetSeedDefinition().GetID(), IsCommandBlock()), string.Empty, string.Empty);

    public abstract SeedDefinition GetSeedDefinition();

    /// <summary>Whether it only imitates its blueprint.</summary>
    public abstract bool IsCommandBlock();

    protected virtual void OnActive() => ui.OnPointerInteraction += OnPointerInteraction;
    protected virtual void OnDeactive() => ui.OnPointerInteraction -= OnPointerInteraction;

    protected override void OnEnable() => UpdateActive();
    protected override void OnDisable() => UpdateActive();

    private void UpdateActive()
    {
        var active = inited && IsActiveAndEnabled;
        if (active == lastActive)
            return;
        lastActive = active;
        if (active)
            OnActive();
        else
            OnDeactive();
    }

    private void OnPointerInteraction(Blueprint card, PointerEvent pointer, PointerInteraction interaction)
    {
        if (interaction == PointerInteraction.Enter)
            Controller.ShowTooltip(tooltipSource);
        else if (interaction == PointerInteraction.Exit)
            Controller.HideTooltip();
    }
}
