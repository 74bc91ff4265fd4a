using Lumo.Platform.Input;
using Lumo.Platform.Scenes;
using Touch = Lumo.Logic.Input.Touch;
using TouchPhase = Lumo.Logic.Input.TouchPhase;

namespace Lumo.Managers;

/// <summary>Brings what the player's hands do to the rules, frame by frame, and knows the keys by name.</summary>
public sealed partial class InputManager : GameComponent, IGlobalInput, IInputState
{
    private readonly Dictionary<int, Vector2> lastTouchPositions = [];
    private readonly List<PointerEventCacheData> pointerEventCacheList = [];
    private int currentPointerType = PointerTypes.MOUSE;
    private Vector2 lastMousePosition;

    /// <summary>Where the state of the devices comes from.</summary>
    public InputState Devices { get; set; } = InputState.Current;

    /// <summary>Size of the window in pixels.</summary>
    public Func<Vector2Int> ScreenSize { get; set; } = static () => Platform.Rendering.Camera.ScreenSize;

    public Vector2 MousePosition => Devices.MousePosition;

    /// <summary>
    /// As they are now: what is touched hears of it before this manager has its turn in the frame. Both count the same phases in the same order.
    /// </summary>
    public IReadOnlyList<Touch> Touches =>
        Devices.Touches.Count == 0 ? [] : [.. Devices.Touches.Select(static touch => new Touch(touch.FingerId, touch.Position, (TouchPhase)touch.Phase))];

    public bool GetMouseButtonDown(int button) => Devices.GetMouseButtonDown(button);
    public bool GetMouseButton(int button) => Devices.GetMouseButton(button);
    public bool GetMouseButtonUp(int button) => Devices.GetMouseButtonUp(button);

    public Vector2 GetPointerScreenPosition() => GetPointerScreenPosition(currentPointerType, 0);
    public Vector2 GetPointerScreenPosition(int type, int button) => InputHelper.GetPointerPosition(type, button);
    public bool TryGetPointerScreenPosition(out Vector2 screenPosition) => TryGetPointerScreenPosition(currentPointerType, 0, out screenPosition);
    public bool TryGetPointerScreenPosition(int type, int button, out Vector2 screenPosition) =>
        InputHelper.TryGetPointerPosition(type, button, out screenPosition);
    public bool IsPointerDown(int type, int button) => InputHelper.IsPointerDown(type, button);
    public bool IsPointerHolding(int type, int button) => InputHelper.IsPointerHolding(type, button);
    public bool IsPointerUp(int type, int button) => InputHelper.IsPointerUp(type, button);
    public int GetActivePointerType() => currentPointerType;

    protected override void OnCreate() => InputHelper.State = this;

    protected override void OnFrame(float deltaTime)
    {
        UpdatePointer();
        UpdateKeys();
    }

    private void UpdatePointer()
    {
        var touches = Touches;
        ChoosePointerType(touches.Count > 0);
        if (currentPointerType == PointerTypes.TOUCH)
            PollTouches(touches);
        else
            PollMouse();
        FlushPointerCaches();
    }

    // A touch counts at once, the mouse only where it is clicked: it also lies somewhere when nobody uses it.
    private void ChoosePointerType(bool isTouched)
    {
        if (currentPointerType == PointerTypes.MOUSE)
        {
            if (isTouched)
                currentPointerType = PointerTypes.TOUCH;
        }
        else if (!isTouched && Devices.HasMouse && IsMouseInsideScreen() && IsAnyMouseButtonDown())
            currentPointerType = PointerTypes.MOUSE;
    }

    private bool IsMouseInsideScreen()
    {
        var (position, size) = (MousePosition, ScreenSize());
        return position.X >= 0 && position.Y >= 0 && position.X <= size.X && position.Y <= size.Y;
    }

    private bool IsAnyMouseButtonDown() =>
        GetMouseButtonDown(MouseButtons.LEFT) || GetMouseButtonDown(MouseButtons.RIGHT) || GetMouseButtonDown(MouseButtons.MIDDLE);

    private void PollTouches(IReadOnlyList<Touch> touches)
    {
        foreach (var touch in touches)
        {
            var phase = touch.phase switch
            {
                TouchPhase.Began => PointerPhase.Press,
                TouchPhase.Moved or TouchPhase.Stationary => PointerPhase.Hold,
                _ => PointerPhase.Release,
            };
            var last = phase == PointerPhase.Press ? touch.position : lastTouchPositions.GetValueOrDefault(touch.fingerId, touch.position);
            lastTouchPositions[touch.fingerId] = touch.position;
            pointerEventCacheList.Add(new(PointerTypes.TOUCH, touch.fingerId, touch.position, touch.position - last, phase));
        }
    }

    private void PollMouse()
    {
        var position = MousePosition;
        var delta = position - lastMousePosition;
        lastMousePosition = position;
        for (var button = MouseButtons.LEFT; button <= MouseButtons.MIDDLE; button++)
        {
            var (isDown, isHeld, isUp) = (GetMouseButtonDown(button), GetMouseButton(button), GetMouseButtonUp(button));
            if (isDown)
                Add(PointerPhase.Press);
            if (isHeld)
                Add(PointerPhase.Hold);
            if (isUp)
                Add(PointerPhase.Release);
            // That is how the rules see a mouse that only moves.
            if (!isDown && !isHeld && !isUp)
                Add(PointerPhase.None);

            void Add(PointerPhase phase) => pointerEventCacheList.Add(new(PointerTypes.MOUSE, button, position, delta, phase));
        }
    }

    private void FlushPointerCaches()
    {
        foreach (var (type, button, position, delta, phase) in pointerEventCacheList)
            Main.Game.RunCallbackFiltered(LogicCallbacks.POST_POINTER_ACTION, new(type, button, position, delta, phase), phase);
        pointerEventCacheList.Clear();
    }
}
