namespace Lumo.Engine.Entities;

/// <summary>An entity's age in seconds.</summary>
public static class EntityTimeExt
{
    /// <summary>True once in so many seconds of the entity's life.</summary>
    public static bool IsSecondsInterval(this Entity entity, float seconds, float offset = 0) =>
        entity.IsTimeInterval(Ticks.FromSeconds(seconds), Ticks.FromSeconds(offset));
}
