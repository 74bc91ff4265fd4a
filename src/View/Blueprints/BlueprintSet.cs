/*
 * Keeps cards in the element collection that a subclass supplies and reports their pointer events
 * by number. CreateBlueprint attaches no handler; InsertBlueprint adds the card and attaches Tell,
 * and RemoveBlueprint undoes both. The destroying methods go through RemoveBlueprint first.
 */
using Lumo.Platform.Pointers;
using Lumo.Platform.Scenes;

namespace Lumo.View.Blueprints;

/// <summary>Cards in a row or a column, known by their number.</summary>
public abstract class BlueprintSet : Component
{
    /// <summary>From left to right, or else from top to bottom.</summary>
    public bool horizontal = true;

    public event Action<int, PointerEvent, PointerInteraction>? OnBlueprintPointerInteraction;

    protected abstract IElements Cards { get; }

    public Blueprint CreateBlueprint() => Cards.CreateItem().Get<Blueprint>()!;
    public Blueprint? GetBlueprintAt(int index) => Cards.getElement<Blueprint>(index);
    public int GetBlueprintIndex(Blueprint? blueprint) => blueprint is null ? -1 : Cards.indexOf(blueprint);
    public int GetBlueprintCount() => Cards.Count;

    public virtual void InsertBlueprint(int index, Blueprint? blueprint)
    {
        if (blueprint is null)
            return;
        Cards.Insert(index, blueprint.Object);
        blueprint.OnPointerInteraction += Tell;
    }

    /// <summary>Takes a card out and leaves it alone.</summary>
    public bool RemoveBlueprint(Blueprint? blueprint)
    {
        // A card that is null or not in this set gives false and keeps its handlers, so
        // DestroyBlueprint does not destroy a card of another set.
        if (blueprint is null || !Cards.Remove(blueprint.Object))
            return false;
        blueprint.OnPointerInteraction -= Tell;
        return true;
    }

    public virtual bool DestroyBlueprint(Blueprint? blueprint)
    {
        if (!RemoveBlueprint(blueprint))
            return false;
        blueprint!.Object.Destroy();
        return true;
    }

    public void RemoveBlueprintAt(int index) => RemoveBlueprint(GetBlueprintAt(index));
    public void DestroyBlueprintAt(int index) => DestroyBlueprint(GetBlueprintAt(index));

    /// <summary>
    /// The number is looked up when the event comes, not when the card is inserted, so it stays
    /// right after others have moved.
    /// </summary>
    private void Tell(Blueprint card, PointerEvent pointer, PointerInteraction interaction) =>
        OnBlueprintPointerInteraction?.Invoke(GetBlueprintIndex(card), pointer, interaction);
}
