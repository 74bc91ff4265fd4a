/*
 * Switches its own object on and off and reports its return button; a subclass that overrides
 * OnCreate must call the base, or that button stays silent.
 */
using Lumo.Platform.Scenes;
using Lumo.Platform.Widgets;

namespace Lumo.View.Almanac;

/// <summary>A page of the almanac.</summary>
public abstract class AlmanacPage : Component
{
    public Button returnButton = null!;

    public event Action? OnReturnClick;

    public void SetActive(bool active) => Object.Active = active;

    protected override void OnCreate() => returnButton.OnClick += () => OnReturnClick?.Invoke();
}
