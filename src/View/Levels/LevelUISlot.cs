using Lumo.Platform.Animation;
using Lumo.Platform.Pointers;
using Lumo.Platform.Widgets;
using Lumo.View.Keybindings;

namespace Lumo.View.Levels;

/// <summary>A tool that the player can take from the level's screen.</summary>
public abstract class LevelUISlot : LevelUIUnit, ITooltipTarget, IPointerEnterHandler, IPointerExitHandler, IPointerDownHandler
{
    public Animator? animator;
    public TooltipAnchor? tooltipAnchor;
    public Label? hotkeyText;

    public event Action<PointerEvent>? OnPointerEnter;
    public event Action<PointerEvent>? OnPointerExit;
    public event Action<PointerEvent>? OnPointerDown;

    public ITooltipAnchor? Anchor => tooltipAnchor;

    public virtual void SetSelected(bool selected) => animator!.SetBool("Selected", selected);
    public void SetDisabled(bool disabled) => animator!.SetBool("Disabled", disabled);
    public void SetHotkeyText(string hotkey) => hotkeyText?.ShowKey(hotkey);

    void IPointerEnterHandler.OnPointerEnter(PointerEvent pointer) => OnPointerEnter?.Invoke(pointer);
    void IPointerExitHandler.OnPointerExit(PointerEvent pointer) => OnPointerExit?.Invoke(pointer);
    void IPointerDownHandler.OnPointerDown(PointerEvent pointer) => OnPointerDown?.Invoke(pointer);
}
