/*
 * Holds what the almanac's entry pages share: a name, a scrolling description, a row of tag icons,
 * and icons and links laid into the description. Data comes in through SetDescription,
 * UpdateTagIcons and UpdateDescriptionIcons. Pointer events go out again, as an index for tag
 * icons and as a link string for description icons and links. When text and icons both change, the
 * text must be set first, since the icons are placed over its layout.
 */
using Lumo.Platform.Scenes;
using Lumo.Platform.Widgets;

namespace Lumo.View.Almanac;

/// <summary>A page with entries on it, one of which is told about.</summary>
public abstract class BookAlmanacPage : AlmanacPage
{
    public ScrollView descriptionScrollRect = null!;
    public Label nameText = null!;
    public Label descriptionText = null!;
    public ElementList entryTags = null!;
    public AlmanacTaggedDescription descriptionIconUpdater = null!;
    public AlmanacDescriptionLinkHandler descriptionLinkHandler = null!;

    public event Action<string>? OnDescriptionIconEnter;
    public event Action<string>? OnDescriptionIconExit;
    public event Action<string>? OnDescriptionIconDown;
    public event Action<string>? OnDescriptionLinkClick;
    public event Action<int>? OnTagIconEnter;
    public event Action<int>? OnTagIconExit;
    public event Action<int>? OnTagIconDown;

    public AlmanacTagIcon? GetTagIcon(int index) => entryTags.getElement<AlmanacTagIcon>(index);
    public AlmanacTagIcon? GetDescriptionIcon(int index) => descriptionIconUpdater.GetIconContainer(index);

    public void SetDescription(string name, string description)
    {
        (nameText.Text, descriptionText.Text) = (name, description);
        // Back to the top, or a new text would open at the place where the last one was left.
        descriptionScrollRect.Offset = Vector2.Zero;
    }

    /// <summary>
    /// Icon i shows viewDatas[i]. The handlers are named methods because the last callback has to
    /// detach exactly what the one before it attached, which fresh lambdas would not allow.
    /// </summary>
    public void UpdateTagIcons(AlmanacTagIconViewData[] viewDatas) => entryTags.updateList(viewDatas.Length,
        (i, item) => item.Get<AlmanacTagIcon>()!.UpdateContainer(viewDatas[i]),
        item =>
        {
            var icon = item.Get<AlmanacTagIcon>()!;
            icon.OnPointerEnter += CallTagEnter;
            icon.OnPointerExit += CallTagExit;
            icon.OnPointerDown += CallTagDown;
        },
        item =>
        {
            var icon = item.Get<AlmanacTagIcon>()!;
            icon.OnPointerEnter -= CallTagEnter;
            icon.OnPointerExit -= CallTagExit;
            icon.OnPointerDown -= CallTagDown;
        });

    /// <summary>The text must be where it belongs before anything is laid over it.</summary>
    public void UpdateDescriptionIcons(AlmanacDescriptionTagViewData[] viewDatas)
    {
        // Without a canvas the arranging is skipped, but the icons are still updated.
        descriptionText.Box.Canvas?.Arrange();
        descriptionIconUpdater.UpdateIconStacks(viewDatas);
    }

    /// <summary>
    /// A derived page that overrides this must call the base method, or the four events wired here
    /// are never raised.
    /// </summary>
    protected override void OnCreate()
    {
        base.OnCreate();
        descriptionIconUpdater.OnIconEnter += link => OnDescriptionIconEnter?.Invoke(link);
        descriptionIconUpdater.OnIconExit += link => OnDescriptionIconExit?.Invoke(link);
        descriptionIconUpdater.OnIconDown += link => OnDescriptionIconDown?.Invoke(link);
        descriptionLinkHandler.OnLinkClick += link => OnDescriptionLinkClick?.Invoke(link);
    }

    /// <summary>
    /// The index is looked up when the event comes, so no icon has to remember its place in the
    /// list.
    /// </summary>
    private void CallTagEnter(AlmanacTagIcon icon) => OnTagIconEnter?.Invoke(entryTags.indexOf(icon));
    private void CallTagExit(AlmanacTagIcon icon) => OnTagIconExit?.Invoke(entryTags.indexOf(icon));
    private void CallTagDown(AlmanacTagIcon icon) => OnTagIconDown?.Invoke(entryTags.indexOf(icon));
}
