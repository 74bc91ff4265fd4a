/*
 * Wraps the command block's single card, passing view data in and pointer events out without
 * naming the card, as there is only one. Without a card, updates do nothing and
 * GetCommandBlockBlueprint gives null.
 */
using Lumo.Platform.Pointers;
using Lumo.Platform.Scenes;

namespace Lumo.View.Blueprints;

/// <summary>Where the command block's card lies, beside the others.</summary>
public sealed class CommandBlockSlot : Component
{
    public SceneObject? commandBlockRoot;
    public Blueprint? commandBlockBlueprint;

    public event Action<PointerEvent, PointerInteraction>? OnPointerInteraction;
    public event Action<PointerEvent>? OnSelect;

    public void UpdateCommandBlockItem(ChoosingBlueprintViewData viewData) => commandBlockBlueprint?.UpdateView(viewData);
    public void SetCommandBlockActive(bool value) => commandBlockRoot?.Active = value;
    public Blueprint? GetCommandBlockBlueprint() => commandBlockBlueprint;

    protected override void OnCreate()
    {
        // Attached to the card that is set when this runs; one put into the field later is not
        // heard.
        commandBlockBlueprint?.OnPointerInteraction += (_, pointer, interaction) => OnPointerInteraction?.Invoke(pointer, interaction);
        commandBlockBlueprint?.OnSelect += (_, pointer) => OnSelect?.Invoke(pointer);
    }
}
