namespace Lumo.Loader;

/// <summary>Something to do after so many seconds: nothing, or a click on a place of the window, counted from its upper left.</summary>
internal readonly record struct Step(float Seconds, Vector2? Click = null);
