using Lumo.Platform.Graphics;
using Lumo.Platform.Pointers;
using Lumo.Platform.Scenes;

namespace Lumo.Platform.Widgets;

/// <summary>On or off. In a group, one that goes on turns the others off.</summary>
public sealed class Toggle : Control, IPointerClickHandler
{
    private bool isOn;
    private ToggleGroup? group;

    /// <summary>Whether it is on. Setting it tells <see cref="OnValueChanged"/>.</summary>
    public bool IsOn
    {
        get => isOn;
        set => Set(value, true);
    }

    /// <summary>Where none is named, the nearest one above it.</summary>
    public ToggleGroup? Group
    {
        get => group;
        set
        {
            group?.Members.Remove(this);
            group = value;
            group?.Members.Add(this);
        }
    }

    /// <summary>Shown while it is on.</summary>
    public SceneObject? Mark { get; set; }

    /// <summary>Its picture while it is off, and while it is on.</summary>
    public List<Sprite> Sprites { get; set; } = [];

    /// <summary>What shows them.</summary>
    public Image? Picture { get; set; }

    public Action<bool>? OnValueChanged { get; set; }

    /// <summary>Sets it without telling anybody.</summary>
    public void SetSilently(bool value) => Set(value, false);

    public void OnPointerClick(PointerEvent pointer)
    {
        if (!pointer.IsMouseButNotLeft && IsInteractable && !(isOn && group is { MustHaveOne: true }))
            IsOn = !isOn;
    }

    protected override void OnCreate()
    {
        Group ??= Object.GetInParents<ToggleGroup>();
        ShowState();
    }

    protected override void OnDestroy() => Group = null;

    private void Set(bool value, bool tell)
    {
        if (value == isOn)
            return;
        isOn = value;
        ShowState();
        while (value && group?.Members.Find(m => m.isOn && m != this) is { } other)
            other.Set(false, tell);
        if (tell)
            OnValueChanged?.Invoke(value);
    }

    private void ShowState()
    {
        if (Mark is not null)
            Mark.Active = isOn;
        if (Picture is not null && Sprites.Count > 1)
            Picture.Sprite = Sprites[isOn ? 1 : 0];
    }
}
