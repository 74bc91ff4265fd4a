/*
 * Shows entries either as one flat list or in groups, and tells about the active one with a model
 * or a picture. SetEntries and SetGroups each fill their own list and leave the other alone. The
 * two SetActiveEntry overloads choose between model and picture through ShowImage, then hand the
 * text to SetDescription. Clicks come back as one index from the flat list, or as a group and
 * entry index.
 */
using Lumo.Platform.Graphics;
using Lumo.Platform.Scenes;
using Lumo.Platform.Widgets;

namespace Lumo.View.Almanac;

/// <summary>Enemies, artifacts or anything else, each with a model or a picture.</summary>
public sealed class MiscAlmanacPage : BookAlmanacPage
{
    public ElementList entryList = null!;
    public ElementList groupList = null!;
    public AlmanacModel entryModel = null!;
    public SceneObject entryImageRegion = null!;
    public Image entryImageFull = null!;
    public Image entryImageSized = null!;
    public SceneObject iconZoomButtonRoot = null!;
    public Button iconZoomButton = null!;

    /// <summary>
    /// First the group's place in groupList, then the entry index as the group reported it.
    /// </summary>
    public event Action<int, int>? OnGroupEntryClick;
    public event Action<int>? OnEntryClick;
    public event Action? OnZoomClick;

    public void SetEntries(AlmanacEntryViewData[] entries) => entryList.updateList(entries.Length,
        (i, cell) => cell.Get<AlmanacEntry>()!.UpdateEntry(entries[i]),
        cell => cell.Get<AlmanacEntry>()!.OnClick += CallEntryClick,
        cell => cell.Get<AlmanacEntry>()!.OnClick -= CallEntryClick);

    public void SetGroups(AlmanacEntryGroupViewData[] groups) => groupList.updateList(groups.Length,
        (i, group) => group.Get<AlmanacEntryGroupUI>()!.UpdateEntry(groups[i]),
        group => group.Get<AlmanacEntryGroupUI>()!.OnEntryClick += CallGroupEntryClick,
        group => group.Get<AlmanacEntryGroupUI>()!.OnEntryClick -= CallGroupEntryClick);

    public void SetActiveEntry(IModelBuilder model, string name, string description, bool flies = false)
    {
        ShowImage(false);
        entryModel.ChangeModel(model, flies);
        SetDescription(name, description);
    }

    /// <param name="sized">As large as it was drawn, instead of filling the room.</param>
    public void SetActiveEntry(Sprite? image, Color tint, string name, string description, bool sized, bool zoom)
    {
        ShowImage(true);
        // Only one of the two images gets the sprite; the other is given null, which also disables
        // it.
        Show(entryImageFull, sized ? null : image, tint);
        Show(entryImageSized, sized ? image : null, tint);
        // A sized sprite of 64 by 32 gives a box of 64 by 32. With sized false, or without a
        // sprite, the box shrinks to zero so that it takes up no room.
        entryImageSized.Box.Size = sized && image is not null ? image.Size : Vector2.Zero;
        iconZoomButtonRoot.Active = zoom;
        SetDescription(name, description);
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        iconZoomButton.OnClick += () => OnZoomClick?.Invoke();
    }

    /// <summary>
    /// The two are set as opposites, so model and picture are never both active after this call.
    /// </summary>
    private void ShowImage(bool image) => (entryImageRegion.Active, entryModel.Object.Active) = (image, !image);

    /// <summary>
    /// An image without a sprite is disabled, not left enabled with nothing to draw.
    /// </summary>
    private static void Show(Image image, Sprite? sprite, Color tint) => (image.Sprite, image.Enabled, image.Color) = (sprite, sprite is not null, tint);

    private void CallEntryClick(AlmanacEntry entry) => OnEntryClick?.Invoke(entryList.indexOf(entry));
    private void CallGroupEntryClick(AlmanacEntryGroupUI group, int index) => OnGroupEntryClick?.Invoke(groupList.indexOf(group), index);
}
