using Lumo.Platform.Scenes;

namespace Lumo.View.Levels;

/// <summary>A part of the level's screen that comes and goes as a whole.</summary>
public abstract class LevelUIUnit : Component
{
    public void SetActive(bool active) => Object.Active = active;
}
