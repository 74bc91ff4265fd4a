using Lumo.Platform.Graphics;
using Lumo.Platform.Pointers;
using Lumo.Platform.Scenes;
using Lumo.Platform.Widgets;

namespace Lumo.View.Levels;

public sealed class StarshardPanelIcon : Component, IPointerDownHandler
{
    public Image? image;

    public event Action<PointerEvent>? OnPointerDown;

    public void SetSprite(Sprite? sprite) => image!.Sprite = sprite;

    void IPointerDownHandler.OnPointerDown(PointerEvent pointer) => OnPointerDown?.Invoke(pointer);
}
