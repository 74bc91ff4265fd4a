using Lumo.Platform.Scenes;
using Lumo.Platform.Widgets;

namespace Lumo.View.Dialogs.Options;

/// <summary>A slider with words over it.</summary>
public sealed class TextSlider : Component, IOptionsDialogElement
{
    public Label? text;
    public Slider? slider;
    public SliderEndHandler? endHandler;

    public Label Text => text!;
    public Slider Slider => slider!;
    public SliderEndHandler? EndHandler => endHandler;
}
