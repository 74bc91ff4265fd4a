using Lumo.Platform.Scenes;

namespace Lumo.View.Levels;

/// <summary>Room for one starshard.</summary>
public sealed class StarshardPanelPoint : Component
{
    public SceneObject? darkObject;
    public SceneObject? highlightObject;

    public void SetHighlight(bool highlight)
    {
        darkObject!.Active = !highlight;
        highlightObject!.Active = highlight;
    }
}
