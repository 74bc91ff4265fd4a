using Lumo.Platform.Pointers;
using Lumo.Platform.Scenes;

namespace Lumo.View.Blueprints;

/// <summary>Shows the blueprints that can be chosen. Cards are counted through, however they are laid out.</summary>
public abstract class BlueprintDisplayer : Component
{
    public event Action<int, PointerEvent, PointerInteraction>? OnBlueprintPointerInteraction;
    public event Action<int, PointerEvent>? OnBlueprintSelect;

    public abstract void UpdateItems(ChoosingBlueprintViewData[] viewDatas);
    public abstract Blueprint? GetItem(int index);

    public void CallBlueprintPointerInteraction(int index, PointerEvent pointer, PointerInteraction interaction) =>
        OnBlueprintPointerInteraction?.Invoke(index, pointer, interaction);
    public void CallBlueprintSelect(int index, PointerEvent pointer) => OnBlueprintSelect?.Invoke(index, pointer);
}
