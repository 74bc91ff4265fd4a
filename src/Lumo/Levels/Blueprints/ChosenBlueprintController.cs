/*
 * Represents a card picked before the level, with a definition of its own instead of a seed pack.
 * Init stores the definition, draws the card through the base class and puts it in a plain, usable
 * state. Selecting the card gives it back to the chooser, and the conversion and comparison
 * methods link it to the lists of choices.
 */
using Lumo.Platform.Pointers;

namespace Lumo.Levels.Blueprints;

/// <summary>A card that the player takes into the level.</summary>
public sealed class ChosenBlueprintController : BlueprintController
{
    /// <summary>Goes along into every level.</summary>
    [Platform.Templates.NotAuthored]
    public bool Innate { get; set; }

    /// <summary>Only imitates its blueprint.</summary>
    [Platform.Templates.NotAuthored]
    public bool CommandBlock { get; set; }
    public SeedDefinition Definition { get; private set; } = null!;

    public void Init(LevelController controller, Blueprint card, int index, SeedDefinition definition)
    {
        // Must come before InitBlueprint, which already reads the definition to draw the card.
        Definition = definition;
        InitBlueprint(controller, card, index);
        card.Object.Name = definition.GetID().ToString();
        card.SetDisabled(false);
        card.SetRecharge(0);
        card.SetSelected(false);
        card.SetTwinkleAlpha(0);
    }

    public NamespaceID GetDefinitionID() => Definition.GetID();
    public override SeedDefinition GetSeedDefinition() => Definition;
    public override bool IsCommandBlock() => CommandBlock;

    /// <summary>
    /// The base supplies the name; the error is looked up by Index, so it belongs to the card's
    /// present place.
    /// </summary>
    public override TooltipContent GetTooltipViewData() => base.GetTooltipViewData() with
    {
        error = Controller.BlueprintChoosePart.GetChosenBlueprintTooltipError(Index),
        description = Main.ResourceManager.GetBlueprintTooltip(GetDefinitionID()),
    };

    public BlueprintChooseItem ToChooseItem() => new() { id = GetDefinitionID(), isCommandBlock = CommandBlock, innate = Innate };
    /// <summary>
    /// Innate is not saved, unlike in ToChooseItem.
    /// </summary>
    public BlueprintChooseSaveItem ToChooseSaveItem() => new() { id = GetDefinitionID(), isCommandBlock = CommandBlock };
    /// <summary>
    /// Innate is not compared, so two items that differ only in it count as the same choice.
    /// </summary>
    public bool CompareChooseItem(BlueprintChooseItem item) => item.id == GetDefinitionID() && item.isCommandBlock == CommandBlock;
    public bool CompareChooseSaveItem(BlueprintChooseSaveItem item) => item.id == GetDefinitionID() && item.isCommandBlock == CommandBlock;

    protected override void OnActive()
    {
        base.OnActive();
        GetBlueprintUI().OnSelect += OnSelect;
    }

    protected override void OnDeactive()
    {
        GetBlueprintUI().OnSelect -= OnSelect;
        base.OnDeactive();
    }

    private void OnSelect(Blueprint card, PointerEvent pointer)
    {
        // Index is read at the moment of the click, so a card that was moved is taken out from its
        // current place. Clicks do nothing while choosing is closed.
        if (Controller.ChooseBlueprintsInteractable)
            Controller.BlueprintChoosePart.UnchooseBlueprint(Index);
    }
}
