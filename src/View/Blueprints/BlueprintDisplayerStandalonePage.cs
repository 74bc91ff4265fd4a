/*
 * Fills one page with cards and passes their events on with the page itself and the card's place
 * on it. The place starts at 0 on each page, so the listener needs the page to work out the number
 * among all cards.
 */
using Lumo.Platform.Pointers;
using Lumo.Platform.Scenes;

namespace Lumo.View.Blueprints;

/// <summary>The cards of one page.</summary>
public sealed class BlueprintDisplayerStandalonePage : Component
{
    public ElementList? blueprintList;

    public event Action<BlueprintDisplayerStandalonePage, int, PointerEvent, PointerInteraction>? OnBlueprintPointerInteraction;
    public event Action<BlueprintDisplayerStandalonePage, int, PointerEvent>? OnBlueprintSelect;

    public void UpdateItems(ChoosingBlueprintViewData[] viewDatas) => blueprintList!.UpdateCards(viewDatas, TellInteraction, TellSelect);
    public Blueprint? GetItem(int index) => blueprintList!.getElement<Blueprint>(index);

    private void TellInteraction(Blueprint card, PointerEvent pointer, PointerInteraction interaction) =>
        OnBlueprintPointerInteraction?.Invoke(this, blueprintList!.indexOf(card), pointer, interaction);

    private void TellSelect(Blueprint card, PointerEvent pointer) => OnBlueprintSelect?.Invoke(this, blueprintList!.indexOf(card), pointer);
}
