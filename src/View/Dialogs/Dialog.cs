using Lumo.Platform.Scenes;
using Lumo.Platform.Widgets;

namespace Lumo.View.Dialogs;

/// <summary>A window that asks or tells something. Whoever needs it shows, fills and hides it.</summary>
public abstract class Dialog : Component
{
    /// <summary>The panel that players may drag about.</summary>
    public Box? dialogTransform;

    /// <summary>Puts it back where dialogs open.</summary>
    public void ResetPosition() => dialogTransform!.Position = Vector2.Zero;
}
