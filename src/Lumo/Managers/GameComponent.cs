using Lumo.Platform.Scenes;

namespace Lumo.Managers;

/// <summary>A component of the game's own scenes, to which the game's services are at hand.</summary>
public abstract class GameComponent : Component
{
#pragma warning disable RS0030 // This is where components reach it.
    protected static MainManager Main => MainManager.Instance;
#pragma warning restore RS0030
}
