using Lumo.Platform.Graphics;
using Lumo.Platform.Pointers;
using Lumo.Platform.Scenes;
using Lumo.Platform.Templates;
using Lumo.Platform.Widgets;
using Lumo.View.Widgets;

namespace Lumo.View.Mainmenu;

/// <summary>A thing in the room that leads somewhere.</summary>
public sealed class MainmenuButton : Component, IPointerClickHandler, IPointerEnterHandler, IPointerExitHandler
{
    public Image spriteRenderer = null!;
    public Sprite? normalSprite;
    public Sprite? hoveredSprite;
    public Sprite? disabledSprite;
    public bool interactable = true;

    private CursorHandler? cursorHandler;
    private bool isHovered;

    public event Action? OnClick;

    /// <summary>Its look depends on the player's language, so others choose it.</summary>
    public event Action<MainmenuButton>? OnUpdateSprite;

    public Sprite? NormalSprite => normalSprite;
    public Sprite? HoveredSprite => hoveredSprite;
    public Sprite? DisabledSprite => disabledSprite;
    public bool IsHovered => isHovered;

    [NotAuthored]
    public bool Interactable
    {
        get => interactable;
        set
        {
            interactable = value;
            cursorHandler?.Interactable = value;
            UpdateSprite();
        }
    }

    public void UpdateSprite() => OnUpdateSprite?.Invoke(this);
    public void SetSprite(Sprite? sprite) => spriteRenderer.Sprite = sprite;

    public void OnPointerClick(PointerEvent pointer)
    {
        if (interactable && !pointer.IsMouseButNotLeft)
            OnClick?.Invoke();
    }

    public void OnPointerEnter(PointerEvent pointer)
    {
        if (interactable)
            SetHovered(true);
    }

    public void OnPointerExit(PointerEvent pointer) => SetHovered(false);

    protected override void OnCreate() => cursorHandler = Object.Get<CursorHandler>();
    protected override void OnEnable() => UpdateSprite();
    protected override void OnDisable() => SetHovered(false);

    private void SetHovered(bool value)
    {
        if (isHovered == value)
            return;
        isHovered = value;
        UpdateSprite();
    }
}
