using Lumo.Platform.Pointers;
using Lumo.Platform.Scenes;
using Lumo.Platform.Widgets;

namespace Lumo.View.Choosing;

/// <summary>The blueprints that the player may take into a level.</summary>
public sealed class BlueprintChoosePanel : Component
{
    public Button? startButton;
    public Button? viewLawnButton;
    public Button? cancelButton;
    public Button? repickButton;
    public BlueprintDisplayer? displayer;
    public CommandBlockSlot? commandBlockSlot;

    public event Action? OnStartButtonClick;
    public event Action? OnViewLawnButtonClick;
    public event Action? OnCancelButtonClick;
    public event Action? OnRepickButtonClick;
    public event Action<int, PointerEvent, PointerInteraction>? OnBlueprintPointerInteraction;
    public event Action<int, PointerEvent>? OnBlueprintSelect;
    public event Action<PointerEvent, PointerInteraction>? OnCommandBlockBlueprintPointerInteraction;
    public event Action<PointerEvent>? OnCommandBlockBlueprintSelect;

    public void UpdateElements(BlueprintChoosePanelViewData viewData)
    {
        viewLawnButton!.Object.Active = viewData.canViewLawn;
        repickButton!.Object.Active = viewData.canRepick;
        commandBlockSlot?.SetCommandBlockActive(viewData.hasCommandBlock);
    }

    public void UpdateItems(ChoosingBlueprintViewData[] viewDatas) => displayer!.UpdateItems(viewDatas);
    public Blueprint? GetItem(int index) => displayer!.GetItem(index);
    public void UpdateCommandBlockItem(ChoosingBlueprintViewData viewData) => commandBlockSlot?.UpdateCommandBlockItem(viewData);
    public Blueprint? GetCommandBlockBlueprintItem() => commandBlockSlot?.GetCommandBlockBlueprint();

    public void CallBlueprintPointerInteraction(int index, PointerEvent pointer, PointerInteraction interaction) =>
        OnBlueprintPointerInteraction?.Invoke(index, pointer, interaction);

    protected override void OnCreate()
    {
        startButton!.OnClick += () => OnStartButtonClick?.Invoke();
        viewLawnButton!.OnClick += () => OnViewLawnButtonClick?.Invoke();
        cancelButton!.OnClick += () => OnCancelButtonClick?.Invoke();
        repickButton!.OnClick += () => OnRepickButtonClick?.Invoke();
        displayer!.OnBlueprintPointerInteraction += CallBlueprintPointerInteraction;
        displayer.OnBlueprintSelect += (index, pointer) => OnBlueprintSelect?.Invoke(index, pointer);
        commandBlockSlot?.OnPointerInteraction += (pointer, interaction) => OnCommandBlockBlueprintPointerInteraction?.Invoke(pointer, interaction);
        commandBlockSlot?.OnSelect += pointer => OnCommandBlockBlueprintSelect?.Invoke(pointer);
    }
}
