/*
 * Shows the sprite of one chosen artifact, or the empty mark when there is none, and reports
 * clicks and pointer moves with the slot itself as the argument. UpdateView and ResetView both end
 * in SetSprite, which alone decides between the two looks.
 */
using Lumo.Platform.Graphics;
using Lumo.Platform.Pointers;
using Lumo.Platform.Scenes;
using Lumo.Platform.Widgets;

namespace Lumo.View.Artifacts;

/// <summary>A slot for an artifact that goes along into a level.</summary>
public sealed class ArtifactSlot : Component, ITooltipTarget, IPointerEnterHandler, IPointerExitHandler
{
    public Image? image;

    /// <summary>Seen while there is nothing in it.</summary>
    public SceneObject? emptyObj;
    public Button? button;
    public TooltipAnchor? tooltipAnchor;

    public event Action<ArtifactSlot>? OnClick;
    public event Action<ArtifactSlot>? OnPointerEnter;
    public event Action<ArtifactSlot>? OnPointerExit;

    public ITooltipAnchor? Anchor => tooltipAnchor;

    public void UpdateView(ArtifactViewData viewData) => SetSprite(viewData.sprite);
    public void ResetView() => SetSprite(null);

    /// <summary>
    /// Null switches the image off and emptyObj on, and a sprite does the reverse. The image must
    /// be set, while emptyObj may be missing.
    /// </summary>
    public void SetSprite(Sprite? sprite)
    {
        (image!.Sprite, image.Enabled) = (sprite, sprite is not null);
        emptyObj?.Active = sprite is null;
    }

    void IPointerEnterHandler.OnPointerEnter(PointerEvent pointer) => OnPointerEnter?.Invoke(this);
    void IPointerExitHandler.OnPointerExit(PointerEvent pointer) => OnPointerExit?.Invoke(this);

    protected override void OnCreate() => button!.OnClick += () => OnClick?.Invoke(this);
}
