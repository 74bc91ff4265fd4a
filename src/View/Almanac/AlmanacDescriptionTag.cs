/*
 * Joins a badge to the link it stands for: pointer events of the icon go out again with the link's
 * id in place of the icon. Without an icon it shows and reports nothing.
 */
using Lumo.Platform.Scenes;

namespace Lumo.View.Almanac;

/// <summary>A badge in a text.</summary>
public sealed class AlmanacDescriptionTag : Component
{
    /// <summary>
    /// Read when an event comes, so UpdateTag can give the tag another link without new
    /// subscriptions.
    /// </summary>
    private string linkID = string.Empty;

    public AlmanacTagIcon? icon;

    public event Action<string>? OnPointerEnter;
    public event Action<string>? OnPointerExit;
    public event Action<string>? OnPointerDown;

    public void UpdateTag(AlmanacDescriptionTagViewData viewData)
    {
        linkID = viewData.linkID;
        icon?.UpdateContainer(viewData.icon);
    }

    public void SetScale(float x, float y, float z) => icon?.SetScale(x, y, z);

    protected override void OnCreate()
    {
        icon?.OnPointerEnter += _ => OnPointerEnter?.Invoke(linkID);
        icon?.OnPointerExit += _ => OnPointerExit?.Invoke(linkID);
        icon?.OnPointerDown += _ => OnPointerDown?.Invoke(linkID);
    }
}
