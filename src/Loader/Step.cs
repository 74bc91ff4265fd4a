namespace Lumo.Loader;

/// <summary>Something to do after so many seconds: nothing, a click on a place of the window counted from its upper left, or words to type.</summary>
internal readonly record struct Step(float Seconds, Vector2? Click = null, string? Text = null);
