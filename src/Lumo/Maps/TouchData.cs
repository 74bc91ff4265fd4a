namespace Lumo.Maps;

/// <summary>A finger that was set down on the map.</summary>
internal sealed class TouchData(int fingerId, Vector2 position)
{
    public readonly int fingerId = fingerId;
    public Vector2 position = position;
    public Vector2 delta;
}
