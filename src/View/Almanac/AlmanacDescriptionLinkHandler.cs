/*
 * Asks the label which link lies under the pointer and raises OnLinkClick with its id; a click
 * that hits no link raises nothing.
 */
using Lumo.Platform.Pointers;
using Lumo.Platform.Scenes;
using Lumo.Platform.Widgets;

namespace Lumo.View.Almanac;

/// <summary>Tells which link of a text was clicked.</summary>
public sealed class AlmanacDescriptionLinkHandler : Component, IPointerClickHandler
{
    public Label tmpText = null!;

    public event Action<string>? OnLinkClick;

    public void OnPointerClick(PointerEvent pointer)
    {
        if (tmpText.FindLink(pointer.Position) is { } link)
            OnLinkClick?.Invoke(link.Id);
    }
}
