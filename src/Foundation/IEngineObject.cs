namespace Lumo.Foundation;

/// <summary>An object of the presentation that can be destroyed while others still refer to it.</summary>
public interface IEngineObject
{
    bool IsDestroyed { get; }
}
