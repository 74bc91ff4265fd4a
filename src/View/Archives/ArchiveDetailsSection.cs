/*
 * Shows one section of a talk's details, its description beside its talks, and raises no events.
 */
using Lumo.Platform.Scenes;
using Lumo.Platform.Widgets;

namespace Lumo.View.Archives;

public sealed class ArchiveDetailsSection : Component
{
    public Label descriptionText = null!;
    public Label talksText = null!;

    public void UpdateSection(string description, string talks) => (descriptionText.Text, talksText.Text) = (description, talks);
}
