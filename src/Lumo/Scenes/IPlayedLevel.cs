namespace Lumo.Scenes;

/// <summary>A level as the game's beat knows it.</summary>
public interface IPlayedLevel : IEngineObject
{
    /// <summary>One tick of the rules.</summary>
    void UpdateLogic();

    /// <summary>Shows it so many seconds later.</summary>
    void UpdateFrame(float deltaTime);
}
