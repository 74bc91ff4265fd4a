/*
 * Moves along a straight line whose end is pulled back towards the start by the stop distance.
 */
using Lumo.Platform.Templates;

namespace Lumo.Platform.Scenes;

/// <summary>Goes straight to the target, or stops at a distance before it.</summary>
public sealed class PositionTransition : PositionTransitor
{
    [Authored] private float _stopDistance;

    public void SetStopDistance(float stopDistance) => _stopDistance = stopDistance;

    protected override Vector3 Transit(Vector3 start, Vector3 end, float time)
    {
        var distance = Vector3.Distance(start, end);
        if (distance == 0 || (_stopDistance >= 0 && distance <= _stopDistance))
            return start;
        // From 0 to 10 with a stop distance of 2 the end becomes 8; with -2 it becomes 12.
        end += (start - end) / distance * _stopDistance;
        return Vector3.Lerp(start, end, time);
    }
}
