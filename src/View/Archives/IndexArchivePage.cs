/*
 * Lists the talks by name, with a search field and tag toggles to narrow them down. It filters
 * nothing itself: it reports the search text and tag changes, and the listener answers with a new
 * UpdateTalks.
 */
using Lumo.Platform.Scenes;
using Lumo.Platform.Widgets;

namespace Lumo.View.Archives;

/// <summary>All talks, and ways to find one.</summary>
public sealed class IndexArchivePage : ArchivePage
{
    public Button returnButton = null!;
    public TextField searchInputField = null!;
    public ElementList tagsList = null!;
    public ElementList talksList = null!;
    public SceneObject nothing = null!;

    public event Action<int, bool>? OnTagValueChanged;
    /// <summary>
    /// The index counts within the names last given to UpdateTalks, so after a narrower list it
    /// must be read against that list.
    /// </summary>
    public event Action<int>? OnTalkClick;
    public event Action<string>? OnSearchEndEdit;
    public event Action? OnReturnClick;

    /// <summary>
    /// Silently, so that text set by code is not taken for the player's typing.
    /// </summary>
    public void SetSearch(string text) => searchInputField.SetSilently(text);

    public void UpdateTags(ArchiveTagViewData[] tags) => tagsList.updateList(tags.Length,
        (i, item) => item.Get<ArchiveTagItem>()!.UpdateTag(tags[i].name, tags[i].value),
        item => item.Get<ArchiveTagItem>()!.OnValueChanged += CallTagValueChanged,
        item => item.Get<ArchiveTagItem>()!.OnValueChanged -= CallTagValueChanged);

    public void UpdateTalks(string[] names)
    {
        // Stands in for the list when there are no names.
        nothing.Active = names.Length == 0;
        talksList.updateList(names.Length,
            (i, item) => item.Get<ArchiveTalkItem>()!.UpdateName(names[i]),
            item => item.Get<ArchiveTalkItem>()!.OnClick += CallTalkClick,
            item => item.Get<ArchiveTalkItem>()!.OnClick -= CallTalkClick);
    }

    protected override void OnCreate()
    {
        returnButton.OnClick += () => OnReturnClick?.Invoke();
        // The search is reported when the field loses its selection, with the text it holds at
        // that moment, and not at each key.
        searchInputField.OnDeselect += () => OnSearchEndEdit?.Invoke(searchInputField.Text);
    }

    private void CallTagValueChanged(ArchiveTagItem item, bool value) => OnTagValueChanged?.Invoke(tagsList.indexOf(item), value);
    private void CallTalkClick(ArchiveTalkItem item) => OnTalkClick?.Invoke(talksList.indexOf(item));
}
