using Lumo.Platform.Scenes;

namespace Lumo.View.Choosing;

public sealed partial class LevelUIBlueprintChoose
{
    public void SetArtifactSlotsActive(bool visible) => artifactSlotsRoot!.Active = visible;
    public void SetArtifactRepickButtonActive(bool visible) => artifactRepickButton!.Object.Active = visible;

    /// <summary>Has so many slots, all empty.</summary>
    public void ResetArtifactSlotCount(int count) => artifactSlotList!.updateList(
        count, static (_, item) => item.Get<ArtifactSlot>()!.ResetView(), ListenToSlot, IgnoreSlot);

    public void UpdateArtifactSlotAt(int index, ArtifactViewData viewData) => GetArtifactSlotAt(index)?.UpdateView(viewData);
    public ArtifactSlot? GetArtifactSlotAt(int index) => artifactSlotList!.getElement<ArtifactSlot>(index);

    public void ShowArtifactChoosePanel(ArtifactSelectItemViewData[] viewDatas)
    {
        artifactChoosingDialogObj!.Active = true;
        artifactChoosingDialog!.UpdateArtifacts(viewDatas);
    }

    public void HideArtifactChoosePanel() => artifactChoosingDialogObj!.Active = false;
    public ArtifactSelectItem? GetArtifactSelectItem(int index) => artifactChoosingDialog!.GetArtifactSelectItem(index);

    private void ListenToSlot(SceneObject item)
    {
        var slot = item.Get<ArtifactSlot>()!;
        slot.OnClick += ClickSlot;
        slot.OnPointerEnter += EnterSlot;
        slot.OnPointerExit += ExitSlot;
    }

    private void IgnoreSlot(SceneObject item)
    {
        var slot = item.Get<ArtifactSlot>()!;
        slot.OnClick -= ClickSlot;
        slot.OnPointerEnter -= EnterSlot;
        slot.OnPointerExit -= ExitSlot;
    }

    private void ClickSlot(ArtifactSlot slot) => OnArtifactSlotClick?.Invoke(artifactSlotList!.indexOf(slot));
    private void EnterSlot(ArtifactSlot slot) => OnArtifactSlotPointerEnter?.Invoke(artifactSlotList!.indexOf(slot));
    private void ExitSlot(ArtifactSlot slot) => OnArtifactSlotPointerExit?.Invoke(artifactSlotList!.indexOf(slot));
}
