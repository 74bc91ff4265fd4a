/*
 * Fills an element list with blueprint cards, and attaches the caller's two handlers to a card or
 * takes them off again as the list asks for it.
 */
using Lumo.Platform.Pointers;

namespace Lumo.View.Blueprints;

internal static class BlueprintLists
{
    /// <summary>Fills a list with cards to choose from. Each card is heard while it is shown.</summary>
    public static void UpdateCards(
        this ElementList list, ChoosingBlueprintViewData[] viewDatas,
        Action<Blueprint, PointerEvent, PointerInteraction> onInteraction, Action<Blueprint, PointerEvent> onSelect) => list.updateList(
        viewDatas.Length,
        (i, item) => item.Get<Blueprint>()!.UpdateView(viewDatas[i]),
        item =>
        {
            var card = item.Get<Blueprint>()!;
            card.OnPointerInteraction += onInteraction;
            card.OnSelect += onSelect;
        },
        item =>
        {
            var card = item.Get<Blueprint>()!;
            // Across calls this finds the handler only if the two compare equal, as delegates made
            // from the same method of the same object do. Pass such methods, not new capturing
            // lambdas.
            card.OnPointerInteraction -= onInteraction;
            card.OnSelect -= onSelect;
        });
}
