/*
 * Shows a talk's name, background, facts and sections, and reports the return and play buttons.
 * UpdateDetails replaces everything at once, so nothing of the last talk stays behind.
 */
using Lumo.Platform.Widgets;

namespace Lumo.View.Archives;

/// <summary>A talk, word for word.</summary>
public sealed class DetailsArchivePage : ArchivePage
{
    public Button returnButton = null!;
    public Label nameText = null!;
    public Image backgroundImage = null!;
    public Label segmentsText = null!;
    public Label musicText = null!;
    public Label tagsText = null!;
    public Button playButton = null!;
    public ScrollView descriptionScrollRect = null!;
    public ElementList sectionList = null!;

    public event Action? OnReturnClick;
    public event Action? OnPlayClick;

    public void UpdateDetails(ArchiveDetailsViewData details)
    {
        backgroundImage.Sprite = details.background;
        (nameText.Text, segmentsText.Text, musicText.Text, tagsText.Text) = (details.name, details.segments, details.music, details.tags);
        // Only the count and the updating callback are given, as sections have no events to attach
        // or detach.
        sectionList.updateList(details.sections.Length,
            (i, item) => item.Get<ArchiveDetailsSection>()!.UpdateSection(details.sections[i].description, details.sections[i].talks));
        // Back to the top, since the last talk may have been left scrolled far down.
        descriptionScrollRect.Offset = Vector2.Zero;
    }

    protected override void OnCreate()
    {
        returnButton.OnClick += () => OnReturnClick?.Invoke();
        playButton.OnClick += () => OnPlayClick?.Invoke();
    }
}
