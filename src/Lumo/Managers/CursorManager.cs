using Lumo.Platform.Input;
using Lumo.Platform.Rendering;
using Lumo.Platform.Scenes;

namespace Lumo.Managers;

/// <summary>Several things may want to shape the mouse cursor at once: the most important one gets its way.</summary>
public sealed class CursorManager : GameComponent, IGlobalCursors
{
    // By rising priority.
    private readonly List<CursorSource> cursorSources = [];
    private bool outOfScreen;
    private CursorType targetCursorType;

    /// <summary>How each type looks; one without a picture is the system's arrow.</summary>
    public Dictionary<CursorType, MouseCursor> CursorDatas { get; } = [];

    public InputState Devices { get; set; } = InputState.Current;

    /// <summary>The cursor that is wanted now.</summary>
    public CursorType TargetCursorType => targetCursorType;

    public void SetCursors(IReadOnlyDictionary<CursorType, MouseCursor> cursors)
    {
        foreach (var (type, cursor) in cursors)
            CursorDatas[type] = cursor;
        UpdateCursor();
    }

    public void AddCursorSource(CursorSource source)
    {
        // Of two equally important ones the later is hovered last, so it lies on top.
        var place = cursorSources.FindIndex(other => other.CompareTo(source) > 0);
        cursorSources.Insert(place < 0 ? cursorSources.Count : place, source);
        source.OnEnableChanged += OnEnableChangedCallback;
        UpdateCursor();
    }

    public bool RemoveCursorSource(CursorSource source)
    {
        if (!cursorSources.Remove(source))
            return false;
        source.OnEnableChanged -= OnEnableChangedCallback;
        UpdateCursor();
        return true;
    }

    protected override void OnEnable() => UpdateCursor();

    protected override void OnFrame(float deltaTime)
    {
        var (position, size) = (Devices.MousePosition, Camera.ScreenSize);
        var isOut = position.X <= 0 || position.Y <= 0 || position.X >= size.X || position.Y >= size.Y;
        if (RemoveInvalidSources() == 0 && isOut == outOfScreen)
            return;
        outOfScreen = isOut;
        UpdateCursor();
    }

    private int RemoveInvalidSources()
    {
        var removed = 0;
        for (var i = cursorSources.Count - 1; i >= 0; i--)
        {
            if (cursorSources[i].IsValid())
                continue;
            cursorSources[i].OnEnableChanged -= OnEnableChangedCallback;
            cursorSources.RemoveAt(i);
            removed++;
        }
        return removed;
    }

    private void OnEnableChangedCallback(bool isEnabled) => UpdateCursor();

    // Outside the window the cursor is the system's.
    private void UpdateCursor()
    {
        if (Main is not { } main || main.IsMobile())
            return;
        targetCursorType = outOfScreen ? CursorType.Arrow : cursorSources.FindLast(static source => source.Enabled)?.CursorType ?? CursorType.Arrow;
        Devices.Cursor = CursorDatas.GetValueOrDefault(targetCursorType);
    }
}
