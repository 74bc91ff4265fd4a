namespace Lumo.Platform.Input;

/// <summary>
/// What the player's hands do in this frame. The window feeds it, and so can tests: what is fed counts from the next
/// <see cref="NextFrame"/> on.
/// </summary>
public sealed partial class InputState
{
    private readonly HashSet<KeyCode> held = [];
    private readonly HashSet<KeyCode> down = [];
    private readonly HashSet<KeyCode> up = [];
    private readonly HashSet<KeyCode> typed = [];
    private readonly List<Touch> touches = [];
    private int heldButtons, downButtons, upButtons;
    private bool hasUnknownKey;

    /// <summary>The player's own.</summary>
    public static InputState Current { get; } = new();

    /// <summary>In pixels from the window's lower left.</summary>
    public Vector2 MousePosition { get; private set; }

    public bool HasMouse { get; set; } = true;

    /// <summary>Turns of the wheel in this frame: up and to the right are positive.</summary>
    public Vector2 Wheel { get; private set; }

    /// <summary>The fingers on the screen, in the order in which they came.</summary>
    public IReadOnlyList<Touch> Touches => touches;

    /// <summary>What was typed in this frame, while <see cref="TextArea"/> is set.</summary>
    public string TypedText { get; private set; } = "";

    public Composition Composition { get; private set; } = Composition.None;

    public bool HasFocus { get; private set; } = true;

    /// <summary>The player wants to leave: the window was closed, or the system asks for it.</summary>
    public bool IsQuitting { get; private set; }

    /// <summary>Where text is being written, in pixels from the lower left, so that input methods open beside it; null while none is.</summary>
    public Rect? TextArea { get; set; }

    /// <summary>Null for the system's arrow.</summary>
    public MouseCursor? Cursor { get; set; }

    /// <summary>Whether a key is down now.</summary>
    public bool GetKey(KeyCode key) => held.Contains(key);

    /// <summary>Whether a key went down in this frame, even if it is up again.</summary>
    public bool GetKeyDown(KeyCode key) => down.Contains(key);

    /// <summary>As <see cref="GetKeyDown"/>, for whoever answers the key: nobody after them hears of it in this frame.</summary>
    public bool TakeKeyDown(KeyCode key) => down.Remove(key);

    public bool GetKeyUp(KeyCode key) => up.Contains(key);

    /// <summary>As <see cref="GetKeyDown"/>, and again and again while the key is held, at the system's pace.</summary>
    public bool GetKeyTyped(KeyCode key) => typed.Contains(key);

    /// <summary>Whether any key or button went down in this frame, also one that the game has no name for.</summary>
    public bool IsAnythingDown => down.Count > 0 || hasUnknownKey || downButtons != 0;

    /// <summary>Whether a mouse button is down now: 0 is the left one, 1 the right, 2 the middle.</summary>
    public bool GetMouseButton(int button) => Has(heldButtons, button);

    public bool GetMouseButtonDown(int button) => Has(downButtons, button);
    public bool GetMouseButtonUp(int button) => Has(upButtons, button);

    private static bool Has(int buttons, int button) => button is >= 0 and < 32 && (buttons >> button & 1) != 0;
}
