/*
 * Ties a level component to its LevelController and, through that, to the MainManager. The
 * screen's callbacks do nothing here, so a subclass overrides only those it needs.
 */
namespace Lumo.Levels.Components;

/// <summary>A service of the level's screen for the rules.</summary>
public abstract class LumoComponent(LevelEngine level, NamespaceID id, LevelController controller) : LogicLevelComponent(level, id), ILumoLevelComponent
{
    public LevelController Controller { get; } = controller;
    public MainManager Main => Controller.Main;

    public virtual void PostLevelLoad()
    {
    }

    public virtual void PostDispose()
    {
    }

    public virtual void UpdateFrame(float deltaTime, float simulationSpeed)
    {
    }
}
