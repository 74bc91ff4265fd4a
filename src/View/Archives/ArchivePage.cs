/*
 * Gives the archive's pages the switch that ArchiveUI.DisplayPage uses.
 */
using Lumo.Platform.Scenes;

namespace Lumo.View.Archives;

public abstract class ArchivePage : Component
{
    public void SetActive(bool active) => Object.Active = active;
}
