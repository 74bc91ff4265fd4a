using Lumo.Platform.Scenes;

namespace Lumo.Scenes;

/// <summary>A page that fills the screen.</summary>
public abstract class ScenePage : GameComponent
{
    public virtual void Display() => Object.Active = true;
    public virtual void Hide() => Object.Active = false;
}
