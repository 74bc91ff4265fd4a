/*
 * Draws one choosable artifact from its view data and reports clicks and pointer moves with itself
 * as the argument, so one handler can serve many items. UpdateItem can be called again and again,
 * while the button is wired once, in OnCreate.
 */
using Lumo.Platform.Pointers;
using Lumo.Platform.Scenes;
using Lumo.Platform.Widgets;

namespace Lumo.View.Artifacts;

/// <summary>An artifact among those to choose from.</summary>
public sealed class ArtifactSelectItem : Component, ITooltipTarget, IPointerEnterHandler, IPointerExitHandler
{
    public SceneObject? root;
    public Image? iconImage;
    public SceneObject? selectedObj;
    public Button? button;
    public TooltipAnchor? tooltipAnchor;

    public event Action<ArtifactSelectItem>? OnClick;
    public event Action<ArtifactSelectItem>? OnPointerEnter;
    public event Action<ArtifactSelectItem>? OnPointerExit;

    public ITooltipAnchor? Anchor => tooltipAnchor;

    public void UpdateItem(ArtifactSelectItemViewData viewData)
    {
        root?.Active = !viewData.empty;
        // An empty item is only hidden: its icon, mark and button keep their last values until
        // data that is not empty comes.
        if (viewData.empty)
            return;
        (iconImage!.Sprite, iconImage.Enabled) = (viewData.icon, viewData.icon is not null);
        selectedObj!.Active = viewData.selected;
        button!.Interactable = !viewData.disabled;
    }

    void IPointerEnterHandler.OnPointerEnter(PointerEvent pointer) => OnPointerEnter?.Invoke(this);
    void IPointerExitHandler.OnPointerExit(PointerEvent pointer) => OnPointerExit?.Invoke(this);

    protected override void OnCreate() => button!.OnClick += () => OnClick?.Invoke(this);
}
