/*
 * Fills a titled list with cells and turns a click on one into this group and the index of the
 * cell, from which a listener can find the entry.
 */
using Lumo.Platform.Scenes;
using Lumo.Platform.Widgets;

namespace Lumo.View.Almanac;

/// <summary>Cells under a title.</summary>
public sealed class AlmanacEntryGroupUI : Component
{
    public Label titleText = null!;
    public ElementList entryList = null!;

    public event Action<AlmanacEntryGroupUI, int>? OnEntryClick;

    public void UpdateEntry(AlmanacEntryGroupViewData viewData)
    {
        titleText.Text = viewData.name;
        entryList.updateList(viewData.entries.Length,
            (i, cell) => cell.Get<AlmanacEntry>()!.UpdateEntry(viewData.entries[i]),
            cell => cell.Get<AlmanacEntry>()!.OnClick += CallEntryClick,
            cell => cell.Get<AlmanacEntry>()!.OnClick -= CallEntryClick);
    }

    /// <summary>
    /// The index is taken at the click, so the handler needs none of its own for each cell.
    /// </summary>
    private void CallEntryClick(AlmanacEntry entry) => OnEntryClick?.Invoke(this, entryList.indexOf(entry));
}
