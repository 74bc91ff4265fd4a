/*
 * Places its object between start and target on every late frame, at the point Transit computes
 * for the current time. Setters store their value and then go through updatePosition to
 * setPositionByTime, so a change shows at once. A start or target object that exists takes
 * precedence over the stored position.
 */
using Lumo.Platform.Templates;

namespace Lumo.Platform.Scenes;

/// <summary>Keeps its object between a start and a target, which may both move. An object has one at most.</summary>
public abstract class PositionTransitor : Component
{
    /// <summary>0 is the start, 1 the target.</summary>
    public float time;

    [Authored] private SceneObject? _startTransform;
    [Authored] private SceneObject? _targetTransform;
    /// <summary>
    /// Held in the space that IsLocalMode chose when it was set; switching the mode later does not
    /// convert it.
    /// </summary>
    private Vector3 _startPosition;
    /// <summary>
    /// Held in scene space in both modes, and converted only when the object is placed.
    /// </summary>
    private Vector3 _targetPosition;

    /// <summary>Keeps the start in the parent's space, so that it moves with the parent; isLocalMode in templates.</summary>
    public bool IsLocalMode { get; set; }

    public SceneObject? startTransform => _startTransform;
    public SceneObject? targetTransform => _targetTransform;

    /// <summary>In the parent's space in local mode, else in the scene.</summary>
    public Vector3 startPosition => _startPosition;

    protected override void OnCreate()
    {
        // Get returns the first match, so a second transitor finds the other one here and throws.
        if (Object.Get<PositionTransitor>() != this)
            throw new InvalidOperationException($"\"{Object.Path}\" has more than one {nameof(PositionTransitor)}");
    }

    /// <summary>
    /// Replaces the stored start, then moves the object at once: at time 0.5, an object at 0 with
    /// its target at 10 jumps to 5.
    /// </summary>
    protected override void OnEnable() => setStartPositionToCurrent();
    protected override void OnLateFrame(float deltaTime) => updatePosition();

    public void setStartPosition(Vector3 position)
    {
        _startPosition = IsLocalMode ? globalToLocalPoint(position) : position;
        updatePosition();
    }

    public void setStartLocalPosition(Vector3 position)
    {
        _startPosition = IsLocalMode ? position : localToGlobalPoint(position);
        updatePosition();
    }

    public void setStartPositionToCurrent() => setStartPosition(getWorldPosition());

    public void setStartTransform(SceneObject? start)
    {
        _startTransform = start;
        updatePosition();
    }

    public void setTargetPosition(Vector3 position)
    {
        _targetTransform = null;
        _targetPosition = position;
        updatePosition();
    }

    public void setTargetTransform(SceneObject? target)
    {
        _targetTransform = target;
        // If the target is null or stops existing, the object heads for the scene's origin.
        _targetPosition = Vector3.Zero;
        updatePosition();
    }

    public void setTargetPositionToCurrent() => setTargetPosition(getWorldPosition());

    /// <summary>
    /// The argument is not kept, so the next late frame places the object by the field again.
    /// </summary>
    public void setPositionByTime(float time)
    {
        var target = _targetTransform.Exists() ? _targetTransform.Position : _targetPosition;
        if (IsLocalMode)
        {
            var start = _startTransform.Exists() ? globalToLocalPoint(_startTransform.Position) : _startPosition;
            // Distances here count in the parent's units: under a parent scaled by 2, a length of
            // 1 spans 2 in the scene.
            setLocalPosition(Transit(start, globalToLocalPoint(target), time));
        }
        else
        {
            var start = _startTransform.Exists() ? _startTransform.Position : _startPosition;
            setWorldPosition(Transit(start, target, time));
        }
    }

    public void updatePosition() => setPositionByTime(time);
    public void setPositionToStart() => setPositionByTime(0);

    public void setWorldPosition(Vector3 position) => Object.Position = position;
    public Vector3 getWorldPosition() => Object.Position;
    public void setLocalPosition(Vector3 position) => Object.LocalPosition = position;
    public Vector3 getLocalPosition() => Object.LocalPosition;

    /// <summary>
    /// Both ends come in one space, the parent's or the scene's, and the result must be in the
    /// same.
    /// </summary>
    protected abstract Vector3 Transit(Vector3 start, Vector3 end, float time);

    private Vector3 globalToLocalPoint(Vector3 point) => Object.Parent?.ToLocal(point) ?? point;
    private Vector3 localToGlobalPoint(Vector3 point) => Object.Parent?.ToScene(point) ?? point;
}
