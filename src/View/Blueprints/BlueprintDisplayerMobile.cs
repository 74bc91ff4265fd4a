/*
 * Shows the choosable cards in one list and shares their pointer events between scrolling and
 * choosing. UpdateItems hooks TellInteraction and TellSelect to the cards. Drags go to the scroll
 * view, and the rest goes on to the displayer's events with the card's number in the list.
 */
using Lumo.Platform.Pointers;
using Lumo.Platform.Widgets;

namespace Lumo.View.Blueprints;

/// <summary>One long list that a finger scrolls.</summary>
public sealed class BlueprintDisplayerMobile : BlueprintDisplayer
{
    public ScrollView? scrollRect;
    public ElementList? blueprintList;

    public override void UpdateItems(ChoosingBlueprintViewData[] viewDatas) => blueprintList!.UpdateCards(viewDatas, TellInteraction, TellSelect);
    public override Blueprint? GetItem(int index) => blueprintList!.getElement<Blueprint>(index);

    private void TellInteraction(Blueprint card, PointerEvent pointer, PointerInteraction interaction)
    {
        // Drags that the cards report must be handed over for the list to follow the finger.
        // Listeners of this displayer therefore hear of no drags.
        switch (interaction)
        {
            case PointerInteraction.BeginDrag:
                scrollRect!.OnPointerBeginDrag(pointer);
                break;
            case PointerInteraction.Drag:
                scrollRect!.OnPointerDrag(pointer);
                break;
            case PointerInteraction.EndDrag:
                scrollRect!.OnPointerEndDrag(pointer);
                break;
            default:
                CallBlueprintPointerInteraction(blueprintList!.indexOf(card), pointer, interaction);
                break;
        }
    }

    private void TellSelect(Blueprint card, PointerEvent pointer)
    {
        // Whoever scrolls chooses nothing.
        if (!pointer.IsDragging)
            CallBlueprintSelect(blueprintList!.indexOf(card), pointer);
    }
}
