/*
 * Shows one sprite that can be panned and zoomed, with a hint and buttons to leave or turn the
 * page. It changes nothing by itself on a click: the buttons only raise events, and the owner
 * answers with SetSprite or Hide.
 */
using Lumo.Platform.Graphics;
using Lumo.Platform.Scenes;
using Lumo.Platform.Widgets;

namespace Lumo.View.Almanac;

/// <summary>A picture to look at closely.</summary>
public sealed class AlmanacZoomPage : Component
{
    public Label hintText = null!;
    public Image image = null!;
    public PanZoomController panZoomController = null!;
    public Button prevButton = null!;
    public Button nextButton = null!;
    public Button returnButton = null!;

    public event Action? OnReturnClick;
    /// <summary>
    /// False stands for the previous button, true for the next one.
    /// </summary>
    public event Action<bool>? OnPageButtonClick;

    public void Display()
    {
        Object.Active = true;
        // Starts each showing from the reset view, so the pan and zoom of the last one do not
        // carry over.
        panZoomController.ResetView();
    }

    public void Hide() => Object.Active = false;
    public void SetSprite(Sprite? sprite) => image.Sprite = sprite;
    public void SetHintText(string text) => hintText.Text = text;
    public void SetPageButtonsActive(bool active) => (prevButton.Object.Active, nextButton.Object.Active) = (active, active);

    protected override void OnCreate()
    {
        returnButton.OnClick += () => OnReturnClick?.Invoke();
        prevButton.OnClick += () => OnPageButtonClick?.Invoke(false);
        nextButton.OnClick += () => OnPageButtonClick?.Invoke(true);
    }
}
