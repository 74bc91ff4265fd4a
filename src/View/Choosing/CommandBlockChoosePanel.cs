using Lumo.Platform.Pointers;
using Lumo.Platform.Scenes;
using Lumo.Platform.Widgets;

namespace Lumo.View.Choosing;

/// <summary>The blueprints that a command block can stand in for.</summary>
public sealed class CommandBlockChoosePanel : Component
{
    public Button? cancelButton;
    public BlueprintDisplayer? displayer;

    public event Action? OnCancelButtonClick;
    public event Action<int, PointerEvent, PointerInteraction>? OnBlueprintPointerInteraction;
    public event Action<int, PointerEvent>? OnBlueprintSelect;

    public void UpdateItems(ChoosingBlueprintViewData[] viewDatas) => displayer!.UpdateItems(viewDatas);
    public Blueprint? GetItem(int index) => displayer!.GetItem(index);

    protected override void OnCreate()
    {
        cancelButton!.OnClick += () => OnCancelButtonClick?.Invoke();
        displayer!.OnBlueprintPointerInteraction += (index, pointer, interaction) => OnBlueprintPointerInteraction?.Invoke(index, pointer, interaction);
        displayer.OnBlueprintSelect += (index, pointer) => OnBlueprintSelect?.Invoke(index, pointer);
    }
}
