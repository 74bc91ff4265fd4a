using Lumo.Platform.Graphics;
using Lumo.Platform.Scenes;
using Lumo.Platform.Widgets;

namespace Lumo.View.Entities;

/// <summary>One health bar.</summary>
public sealed class HPBar : Component
{
    public Image? barImage;
    public Label? text;
    public Image? icon;

    /// <summary>In place of plain red, which says no more than that it is health.</summary>
    public Color health = Color.Red;

    public void UpdateBar(in HPBarViewData data)
    {
        SetBarColor(data.barColor);
        SetBarFill(data.barAmount);
        SetText(data.text);
        SetIcon(data.icon);
    }

    public void SetBarColor(Color color) => barImage!.Color = color == Color.Red ? health : color;
    public void SetBarFill(float amount) => barImage!.FillAmount = amount;
    public void SetText(string value) => text!.Text = value;

    public void SetIcon(Sprite? sprite)
    {
        icon!.Sprite = sprite;
        icon.Enabled = sprite is not null;
    }
}
