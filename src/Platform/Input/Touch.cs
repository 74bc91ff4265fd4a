namespace Lumo.Platform.Input;

/// <summary>What a finger did in this frame.</summary>
public enum TouchPhase
{
    Began,
    Moved,
    Stationary,
    Ended,
    Canceled,
}

/// <summary>A finger on the screen, in pixels from the lower left. The number is its own as long as it stays.</summary>
public readonly record struct Touch(int FingerId, Vector2 Position, TouchPhase Phase);
