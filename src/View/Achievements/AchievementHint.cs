/*
 * Shows the icon and name of an achievement and passes a click on its button on to OnClick.
 * UpdateAchievement fills it, while SetVisible and SetShowValue control separately whether it is
 * there and how far it has come into view.
 */
using Lumo.Platform.Animation;
using Lumo.Platform.Graphics;
using Lumo.Platform.Scenes;
using Lumo.Platform.Widgets;

namespace Lumo.View.Achievements;

/// <summary>Tells of an achievement that was just earned.</summary>
public sealed class AchievementHint : Component
{
    public SceneObject rootObj = null!;
    public Animator animator = null!;
    public Image iconImage = null!;
    public Button button = null!;
    public Label nameText = null!;

    public event Action? OnClick;

    public void UpdateAchievement(Sprite? icon, string name)
    {
        (iconImage.Sprite, iconImage.Enabled) = (icon, icon is not null);
        nameText.Text = name;
    }

    /// <param name="value">0 hidden, 1 in full view.</param>
    public void SetShowValue(float value) => animator.SetFloat("Blend", value);
    public void SetMobile(bool mobile) => animator.SetBool("Mobile", mobile);
    public void SetVisible(bool visible) => rootObj.Active = visible;

    /// <summary>
    /// The lambda reads OnClick at the time of the click, so listeners may be added after OnCreate.
    /// </summary>
    protected override void OnCreate() => button.OnClick += () => OnClick?.Invoke();
}
