using Lumo.Platform.Scenes;
using Lumo.Platform.Widgets;

namespace Lumo.View.Dialogs.Options;

/// <summary>A toggle with words beside it.</summary>
public sealed class LabeledToggle : Component, IOptionsDialogElement
{
    public Label? text;
    public Toggle? toggle;

    public Label Text => text!;
    public Toggle Toggle => toggle!;
}
