/*
 * Shows a badge made of three layers and reports the pointer entering, leaving and pressing it,
 * with itself as the sender. UpdateContainer sets all layers at once, and each can also be set
 * alone. As a tooltip target it offers the anchor at which its explanation is placed.
 */
using Lumo.Platform.Pointers;
using Lumo.Platform.Scenes;

namespace Lumo.View.Almanac;

/// <summary>The badge of a tag. It tells what it means to whoever points at it.</summary>
public sealed class AlmanacTagIcon : Component, ITooltipTarget, IPointerEnterHandler, IPointerExitHandler, IPointerDownHandler
{
    public TooltipAnchor tooltipAnchor = null!;
    public AlmanacTagIconLayer backgroundLayer = null!;
    public AlmanacTagIconLayer mainLayer = null!;
    public AlmanacTagIconLayer markLayer = null!;

    public event Action<AlmanacTagIcon>? OnPointerEnter;
    public event Action<AlmanacTagIcon>? OnPointerExit;
    public event Action<AlmanacTagIcon>? OnPointerDown;

    public ITooltipAnchor Anchor => tooltipAnchor;

    public void UpdateContainer(AlmanacTagIconViewData viewData)
    {
        UpdateBackground(viewData.background);
        UpdateMain(viewData.main);
        UpdateMark(viewData.mark);
    }

    public void UpdateBackground(AlmanacTagIconLayerViewData viewData) => backgroundLayer.UpdateView(viewData);
    public void UpdateMain(AlmanacTagIconLayerViewData viewData) => mainLayer.UpdateView(viewData);
    public void UpdateMark(AlmanacTagIconLayerViewData viewData) => markLayer.UpdateView(viewData);
    /// <summary>
    /// Scales the object of the badge itself and not the layers one by one.
    /// </summary>
    public void SetScale(float x, float y, float z) => Object.LocalScale = new(x, y, z);

    /// <summary>
    /// The handlers are implemented explicitly because the events already have their names, and a
    /// class cannot have an event and a method of the same name.
    /// </summary>
    void IPointerEnterHandler.OnPointerEnter(PointerEvent pointer) => OnPointerEnter?.Invoke(this);
    void IPointerExitHandler.OnPointerExit(PointerEvent pointer) => OnPointerExit?.Invoke(this);
    void IPointerDownHandler.OnPointerDown(PointerEvent pointer) => OnPointerDown?.Invoke(this);
}
