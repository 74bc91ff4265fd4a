namespace Lumo.View.Talks;

/// <summary>Where the tail of a speech bubble points.</summary>
public enum SpeechBubbleDirection
{
    Right = 0,
    Down = 1,
    Left = 2,
    Up = 3,
}
