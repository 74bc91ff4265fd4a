using Lumo.Platform.Scenes;
using Lumo.Platform.Widgets;

namespace Lumo.View.Dialogs.Options;

/// <summary>A dropdown with words beside it.</summary>
public sealed class LabeledDropdown : Component, IOptionsDialogElement
{
    public Label? text;
    public Dropdown? dropdown;

    public Label Text => text!;
    public Dropdown Dropdown => dropdown!;
}
