/*
 * Shows the contraption cards, with the command block in a slot of its own, and the model, text,
 * cost and recharge of the active one. A click on a card goes out with its index, while the
 * command block's click has none because it is not part of the displayer's cards.
 */
using Lumo.Platform.Pointers;
using Lumo.Platform.Widgets;

namespace Lumo.View.Almanac;

/// <summary>The player's own machines, on their cards.</summary>
public sealed class ContraptionAlmanacPage : BookAlmanacPage
{
    public BlueprintDisplayer blueprintDisplayer = null!;
    public CommandBlockSlot commandBlockSlot = null!;
    public AlmanacModel entryModel = null!;
    public Label costText = null!;
    public Label rechargeText = null!;

    public event Action<int, PointerEvent>? OnEntryClick;
    public event Action<PointerEvent>? OnCommandBlockClick;

    public void SetEntries(ChoosingBlueprintViewData[] cards, bool commandBlockVisible, ChoosingBlueprintViewData commandBlockCard)
    {
        blueprintDisplayer.UpdateItems(cards);
        commandBlockSlot.SetCommandBlockActive(commandBlockVisible);
        // The card is filled in even while the slot is inactive, so it is up to date whichever way
        // commandBlockVisible goes.
        commandBlockSlot.UpdateCommandBlockItem(commandBlockCard);
    }

    public void SetActiveEntry(IModelBuilder model, string name, string description, string cost, string recharge)
    {
        entryModel.ChangeModel(model);
        // Also scrolls the description back to the top.
        SetDescription(name, description);
        (costText.Text, rechargeText.Text) = (cost, recharge);
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        blueprintDisplayer.OnBlueprintSelect += (index, pointer) => OnEntryClick?.Invoke(index, pointer);
        commandBlockSlot.OnSelect += pointer => OnCommandBlockClick?.Invoke(pointer);
    }
}
