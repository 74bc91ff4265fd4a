using Lumo.Platform.Scenes;
using Lumo.Platform.Widgets;
using Lumo.View.Dialogs.Options;

namespace Lumo.View.Widgets;

/// <summary>A button with words on it.</summary>
public sealed class TextButton : Component, IOptionsDialogElement
{
    public Label? text;
    public Button? button;

    public Label Text => text!;
    public Button Button => button!;
}
