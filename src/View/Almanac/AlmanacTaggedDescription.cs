/*
 * Places a badge over each link that the text's layout holds for it, and passes the badges'
 * pointer events on with the link's id. UpdateIconStacks reads the layout of tmpText, so the text
 * must be set before it is called.
 */
using Lumo.Platform.Scenes;
using Lumo.Platform.Widgets;

namespace Lumo.View.Almanac;

/// <summary>Lays badges over the places that a text keeps for them.</summary>
public sealed class AlmanacTaggedDescription : Component
{
    public ElementList iconStackList = null!;
    public Label tmpText = null!;

    public event Action<string>? OnIconEnter;
    public event Action<string>? OnIconExit;
    public event Action<string>? OnIconDown;

    /// <summary>
    /// Null if there is no such badge or it has no icon.
    /// </summary>
    public AlmanacTagIcon? GetIconContainer(int index) => iconStackList.getElement<AlmanacDescriptionTag>(index)?.icon;

    public void UpdateIconStacks(AlmanacDescriptionTagViewData[] infos) =>
        iconStackList.updateList(infos.Length, (i, item) => Place(item, infos[i]), Listen, Forget);

    private void Place(SceneObject item, AlmanacDescriptionTagViewData info)
    {
        var layout = tmpText.Layout;
        // A link that is not in the text, or has no characters, leaves the item as it was. The
        // count above 0 also keeps the index of the last character valid.
        if (item.Get<AlmanacDescriptionTag>() is not { } tag || layout.FindLink(info.linkID) is not { Count: > 0 } link)
            return;
        // The area runs from the corner of the first character to the far corner of the last: a
        // link with First 10 and Count 3 uses characters 10 and 12.
        var (first, last) = (layout.Characters[link.First].Box, layout.Characters[link.First + link.Count - 1].Box);
        var (from, to) = (new Vector2(first.X, first.Y), new Vector2(last.X + last.Width, last.Y + last.Height));
        item.Name = info.linkID;
        item.Position = tmpText.Object.ToScene(new Vector3((from + to) / 2, 0));
        tag.UpdateTag(info);
        // The smaller ratio makes the badge fit both ways without distortion: an area of 40 by 20
        // and a size of 10 by 10 give the smaller of 4 and 2, so 2.
        var scale = Math.Min(Math.Abs(to.X - from.X) / info.size.X, Math.Abs(to.Y - from.Y) / info.size.Y);
        tag.SetScale(scale, scale, scale);
    }

    private void Listen(SceneObject item)
    {
        if (item.Get<AlmanacDescriptionTag>() is not { } tag)
            return;
        tag.OnPointerEnter += CallEnter;
        tag.OnPointerExit += CallExit;
        tag.OnPointerDown += CallDown;
    }

    /// <summary>
    /// Must undo exactly what Listen does, or a badge listened to twice would report twice.
    /// </summary>
    private void Forget(SceneObject item)
    {
        if (item.Get<AlmanacDescriptionTag>() is not { } tag)
            return;
        tag.OnPointerEnter -= CallEnter;
        tag.OnPointerExit -= CallExit;
        tag.OnPointerDown -= CallDown;
    }

    private void CallEnter(string linkID) => OnIconEnter?.Invoke(linkID);
    private void CallExit(string linkID) => OnIconExit?.Invoke(linkID);
    private void CallDown(string linkID) => OnIconDown?.Invoke(linkID);
}
