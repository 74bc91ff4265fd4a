namespace Lumo.Platform.Rendering;

/// <summary>A component whose object, with all below it, is seen by one camera only, as the interface is by its own.</summary>
public interface ICameraSpace
{
    /// <summary>The camera; null for all of them.</summary>
    Camera? Camera { get; }
}
