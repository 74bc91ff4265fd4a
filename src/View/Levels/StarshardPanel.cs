using Lumo.Platform.Animation;
using Lumo.Platform.Graphics;
using Lumo.Platform.Pointers;
using Lumo.Platform.Widgets;
using Lumo.View.Keybindings;

namespace Lumo.View.Levels;

/// <summary>The starshards that the player has, and room for more.</summary>
public sealed class StarshardPanel : LevelUIUnit
{
    public Animator? animator;
    public StarshardPanelIcon? icon;
    public ElementList? pointsList;
    public Label? hotkeyText;

    public event Action<PointerEvent>? OnPointerDown;

    public StarshardPanelIcon Icon => icon!;

    public void SetIconSprite(Sprite? sprite) => Icon.SetSprite(sprite);
    public void SetPoints(int count, int maxCount) => pointsList!.updateList(maxCount, (i, item) => item.Get<StarshardPanelPoint>()!.SetHighlight(i < count));
    public void SetSelected(bool selected) => animator!.SetBool("Selected", selected);
    public void SetDisabled(bool disabled) => animator!.SetBool("Disabled", disabled);
    public void SetHotkeyText(string hotkey) => hotkeyText?.ShowKey(hotkey);

    protected override void OnCreate() => Icon.OnPointerDown += pointer => OnPointerDown?.Invoke(pointer);
}
