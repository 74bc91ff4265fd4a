/*
 * Moves one point of a line to the target's position in each frame, in scene or local space as the
 * line asks.
 */
using Lumo.Platform.Rendering;
using Lumo.Platform.Scenes;

namespace Lumo.Models.Components;

/// <summary>Ties a point of a line to something that moves.</summary>
public sealed class LinePointLocker : Component
{
    public LineRenderer? _line;
    public int index;
    public SceneObject? target;

    protected override void OnFrame(float deltaTime)
    {
        _line = _line.Exists() ? _line : Object.Get<LineRenderer>();
        // As an unsigned number a negative index becomes huge, so one comparison rejects both
        // ends.
        if (_line is not null && (uint)index < (uint)_line.PositionCount && target.Exists())
            _line.SetPosition(index, _line.UseWorldSpace ? target.Position : _line.Object.ToLocal(target.Position));
    }
}
