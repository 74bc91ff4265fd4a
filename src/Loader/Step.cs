namespace Lumo.Loader;

/// <summary>
/// Something to do after so many seconds: nothing, a click on a place of the window counted from its upper left or on words as soon as
/// they are seen, or words to type.
/// </summary>
internal readonly record struct Step(float Seconds, Vector2? Click = null, string? Press = null, string? Text = null);
