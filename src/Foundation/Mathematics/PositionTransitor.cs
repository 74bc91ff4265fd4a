/*
 * Moves a transform to the point that the subclass's Transit gives between a start and a target.
 * The setters for either end store their value and then go through updatePosition to
 * setPositionByTime, so a change shows at once and LateUpdate repeats the work as things move. A
 * living start or target transform takes precedence over the stored position.
 */
namespace Lumo.Foundation.Mathematics;

/// <summary>
/// Keeps an object between a start and a target, which may both move. The scene calls <see cref="OnEnable"/> and, each frame after all
/// other updates, <see cref="LateUpdate"/>.
/// </summary>
public abstract class PositionTransitor(ITransform transform)
{
    /// <summary>0 is the start, 1 the target.</summary>
    public float time;

    /// <summary>
    /// Changing the mode does not convert _startPosition, which stays in the space it was stored
    /// in, so choose the mode before setting the start.
    /// </summary>
    private bool isLocalMode;
    private ITransform? _startTransform;
    private ITransform? _targetTransform;
    private Vector3 _startPosition;
    /// <summary>
    /// In world space in both modes, unlike the start.
    /// </summary>
    private Vector3 _targetPosition;

    /// <summary>Keeps the start in the parent's space, so that it moves with the parent.</summary>
    public bool IsLocalMode
    {
        get => isLocalMode;
        set => isLocalMode = value;
    }

    public ITransform? startTransform => _startTransform;
    public ITransform? targetTransform => _targetTransform;

    /// <summary>In the parent's space in local mode, else in the world.</summary>
    public Vector3 startPosition => _startPosition;

    /// <summary>
    /// The current world position is read before anything is moved, then becomes the start; the
    /// object is placed for the present time right after.
    /// </summary>
    public void OnEnable() => setStartPositionToCurrent();
    public void LateUpdate() => updatePosition();

    public void setStartPosition(Vector3 position)
    {
        _startPosition = isLocalMode ? globalToLocalPoint(position) : position;
        updatePosition();
    }

    public void setStartLocalPosition(Vector3 position)
    {
        _startPosition = isLocalMode ? position : localToGlobalPoint(position);
        updatePosition();
    }

    public void setStartPositionToCurrent() => setStartPosition(getWorldPosition());

    public void setStartTransform(ITransform? start)
    {
        // _startPosition is kept and serves again once this transform is null or destroyed.
        _startTransform = start;
        updatePosition();
    }

    public void setTargetPosition(Vector3 position)
    {
        // Without this a living target transform would still win over the new position.
        _targetTransform = null;
        _targetPosition = position;
        updatePosition();
    }

    public void setTargetTransform(ITransform? target)
    {
        _targetTransform = target;
        // The fallback if the target is null or gets destroyed is thus the world origin, not its
        // last place.
        _targetPosition = Vector3.Zero;
        updatePosition();
    }

    public void setTargetPositionToCurrent() => setTargetPosition(getWorldPosition());

    /// <summary>
    /// The parameter hides the field and leaves it unchanged, so the next LateUpdate places the
    /// object by the field again.
    /// </summary>
    public void setPositionByTime(float time)
    {
        var target = _targetTransform.Exists() ? _targetTransform.Position : _targetPosition;
        if (isLocalMode)
        {
            var start = _startTransform.Exists() ? globalToLocalPoint(_startTransform.Position) : _startPosition;
            // The target is converted anew on each call, so a moving parent does not carry it
            // along.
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

    public void setWorldPosition(Vector3 position) => transform.Position = position;
    public Vector3 getWorldPosition() => transform.Position;
    public void setLocalPosition(Vector3 position) => transform.LocalPosition = position;
    public Vector3 getLocalPosition() => transform.LocalPosition;

    protected abstract Vector3 Transit(Vector3 start, Vector3 end, float time);

    /// <summary>
    /// Without a parent, local and world space are the same and the point comes back unchanged.
    /// </summary>
    private Vector3 globalToLocalPoint(Vector3 point) => transform.Parent?.InverseTransformPoint(point) ?? point;
    private Vector3 localToGlobalPoint(Vector3 point) => transform.Parent?.TransformPoint(point) ?? point;
}
