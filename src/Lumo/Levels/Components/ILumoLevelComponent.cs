namespace Lumo.Levels.Components;

/// <summary>What a component of a level that is shown hears besides the ticks.</summary>
public interface ILumoLevelComponent
{
    /// <summary>After a saved level was restored with all that is seen of it.</summary>
    void PostLevelLoad();

    /// <param name="deltaTime">Seconds as the clock has them.</param>
    /// <param name="simulationSpeed">How fast the level runs; 0 while it is paused.</param>
    void UpdateFrame(float deltaTime, float simulationSpeed);

    /// <summary>When the level is left.</summary>
    void PostDispose();
}
