using Lumo.Platform.Pointers;
using Lumo.Platform.Scenes;

namespace Lumo.View.Blueprints;

/// <summary>Cards in a row or a column, known by their number.</summary>
public abstract class BlueprintSet : Component
{
    /// <summary>From left to right, or else from top to bottom.</summary>
    public bool horizontal = true;

    public event Action<int, PointerEvent, PointerInteraction>? OnBlueprintPointerInteraction;

    public abstract Blueprint CreateBlueprint();
    public abstract void InsertBlueprint(int index, Blueprint? blueprint);

    /// <summary>Takes a card out and leaves it alone.</summary>
    public abstract bool RemoveBlueprint(Blueprint? blueprint);
    public abstract Blueprint? GetBlueprintAt(int index);
    public abstract int GetBlueprintIndex(Blueprint? blueprint);

    public virtual bool DestroyBlueprint(Blueprint? blueprint)
    {
        if (!RemoveBlueprint(blueprint))
            return false;
        blueprint!.Object.Destroy();
        return true;
    }

    public void RemoveBlueprintAt(int index) => RemoveBlueprint(GetBlueprintAt(index));
    public void DestroyBlueprintAt(int index) => DestroyBlueprint(GetBlueprintAt(index));

    protected void Listen(Blueprint card) => card.OnPointerInteraction += Tell;
    protected void Ignore(Blueprint card) => card.OnPointerInteraction -= Tell;

    private void Tell(Blueprint card, PointerEvent pointer, PointerInteraction interaction) =>
        OnBlueprintPointerInteraction?.Invoke(GetBlueprintIndex(card), pointer, interaction);
}
