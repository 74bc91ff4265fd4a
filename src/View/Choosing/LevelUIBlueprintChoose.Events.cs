using Lumo.Platform.Pointers;

namespace Lumo.View.Choosing;

public sealed partial class LevelUIBlueprintChoose
{
    public event Action? OnStartClick;
    public event Action? OnViewLawnClick;
    public event Action? OnRepickClick;
    public event Action? OnCancelChooseClick;
    public event Action<PointerEvent, PointerInteraction>? OnCommandBlockPointerInteraction;
    public event Action<PointerEvent>? OnCommandBlockSlotSelect;
    public event Action? OnCommandBlockPanelCancelClick;

    /// <summary>The last one tells whether the card lies among those for the command block.</summary>
    public event Action<int, PointerEvent, PointerInteraction, bool>? OnBlueprintItemPointerInteraction;
    public event Action<int, PointerEvent, bool>? OnBlueprintItemSelect;
    public event Action<int>? OnArtifactSlotClick;
    public event Action<int>? OnArtifactSlotPointerEnter;
    public event Action<int>? OnArtifactSlotPointerExit;
    public event Action<int>? OnArtifactChoosingItemClicked;
    public event Action<int>? OnArtifactChoosingItemEnter;
    public event Action<int>? OnArtifactChoosingItemExit;
    public event Action? OnArtifactChoosingBackClicked;
    public event Action? OnArtifactRepickButtonClick;
    public event Action? OnViewAlmanacClick;
    public event Action? OnViewStoreClick;
    public event Action? OnViewLawnReturnClick;

    protected override void OnCreate()
    {
        viewLawnReturnButton!.OnClick += () => OnViewLawnReturnClick?.Invoke();
        artifactRepickButton!.OnClick += () => OnArtifactRepickButtonClick?.Invoke();
        choosingViewAlmanacButton!.OnClick += () => OnViewAlmanacClick?.Invoke();
        choosingViewStoreButton!.OnClick += () => OnViewStoreClick?.Invoke();
        Listen(artifactChoosingDialog!);
        Listen(blueprintChoosePanel!);
        Listen(commandBlockChoosePanel!);
    }

    private void Listen(ArtifactChoosingDialog dialog)
    {
        dialog.OnItemClicked += index => OnArtifactChoosingItemClicked?.Invoke(index);
        dialog.OnItemPointerEnter += index => OnArtifactChoosingItemEnter?.Invoke(index);
        dialog.OnItemPointerExit += index => OnArtifactChoosingItemExit?.Invoke(index);
        dialog.OnBackButtonClicked += () => OnArtifactChoosingBackClicked?.Invoke();
    }

    private void Listen(BlueprintChoosePanel panel)
    {
        panel.OnStartButtonClick += () => OnStartClick?.Invoke();
        panel.OnViewLawnButtonClick += () => OnViewLawnClick?.Invoke();
        panel.OnRepickButtonClick += () => OnRepickClick?.Invoke();
        panel.OnCancelButtonClick += () => OnCancelChooseClick?.Invoke();
        panel.OnCommandBlockBlueprintPointerInteraction += (pointer, interaction) => OnCommandBlockPointerInteraction?.Invoke(pointer, interaction);
        panel.OnCommandBlockBlueprintSelect += pointer => OnCommandBlockSlotSelect?.Invoke(pointer);
        panel.OnBlueprintPointerInteraction += (index, pointer, interaction) => OnBlueprintItemPointerInteraction?.Invoke(index, pointer, interaction, false);
        panel.OnBlueprintSelect += (index, pointer) => OnBlueprintItemSelect?.Invoke(index, pointer, false);
    }

    private void Listen(CommandBlockChoosePanel panel)
    {
        panel.OnCancelButtonClick += () => OnCommandBlockPanelCancelClick?.Invoke();
        panel.OnBlueprintPointerInteraction += (index, pointer, interaction) => OnBlueprintItemPointerInteraction?.Invoke(index, pointer, interaction, true);
        panel.OnBlueprintSelect += (index, pointer) => OnBlueprintItemSelect?.Invoke(index, pointer, true);
    }
}
