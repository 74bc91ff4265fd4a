namespace Lumo.Logic.Input;

/// <summary>The raw state of mouse and fingers in this frame, as the window reports it.</summary>
public interface IInputState
{
    Vector2 MousePosition { get; }
    IReadOnlyList<Touch> Touches { get; }
    bool GetMouseButtonDown(int button);
    bool GetMouseButton(int button);
    bool GetMouseButtonUp(int button);
}
