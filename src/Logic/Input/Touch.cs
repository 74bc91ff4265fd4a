namespace Lumo.Logic.Input;

/// <summary>A finger on the screen, in this frame.</summary>
public readonly record struct Touch(int fingerId, Vector2 position, TouchPhase phase);
