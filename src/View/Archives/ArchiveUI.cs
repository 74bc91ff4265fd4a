/*
 * Joins the archive's index, details and simulation pages behind one component. View data goes
 * down to the page that shows it, and the events of the index and details pages come up under
 * names of their own. The simulation page only receives, a background and a shake, and raises
 * nothing. Clicks do not change the page by themselves; the listener calls DisplayPage.
 */
using Lumo.Platform.Graphics;
using Lumo.Platform.Scenes;

namespace Lumo.View.Archives;

public sealed class ArchiveUI : Component
{
    public IndexArchivePage indexUI = null!;
    public DetailsArchivePage details = null!;
    public SimulationArchivePage simulation = null!;

    public event Action? OnIndexReturnClick;
    public event Action<string>? OnSearchEndEdit;
    /// <summary>
    /// Carries the tag's index in the array last given to SetIndexTags, and its new value.
    /// </summary>
    public event Action<int, bool>? OnTalkTagValueChanged;
    public event Action<int>? OnTalkEntryClick;
    public event Action? OnDetailsReturnClick;
    public event Action? OnDetailsPlayClick;

    public enum Page
    {
        Index = 0,
        Details = 1,
        Simulation = 2,
    }

    /// <summary>
    /// Sets all three pages each time, so the one that was open needs no closing beforehand.
    /// </summary>
    public void DisplayPage(Page page)
    {
        indexUI.SetActive(page == Page.Index);
        details.SetActive(page == Page.Details);
        simulation.SetActive(page == Page.Simulation);
    }

    public void SetIndexSearch(string text) => indexUI.SetSearch(text);
    public void SetIndexTags(ArchiveTagViewData[] tags) => indexUI.UpdateTags(tags);
    public void SetIndexTalks(string[] names) => indexUI.UpdateTalks(names);
    public void UpdateDetails(ArchiveDetailsViewData viewData) => details.UpdateDetails(viewData);
    public void SetSimulationBackground(Sprite? sprite) => simulation.SetBackground(sprite);
    public void SetShake(Vector3 shake) => simulation.SetShake(shake);

    protected override void OnCreate()
    {
        indexUI.OnReturnClick += () => OnIndexReturnClick?.Invoke();
        indexUI.OnSearchEndEdit += text => OnSearchEndEdit?.Invoke(text);
        indexUI.OnTagValueChanged += (index, value) => OnTalkTagValueChanged?.Invoke(index, value);
        indexUI.OnTalkClick += index => OnTalkEntryClick?.Invoke(index);
        details.OnReturnClick += () => OnDetailsReturnClick?.Invoke();
        details.OnPlayClick += () => OnDetailsPlayClick?.Invoke();
    }
}
