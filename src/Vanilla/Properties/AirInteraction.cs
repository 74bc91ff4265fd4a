namespace Lumo.Vanilla.Properties;

/// <summary>What clouds do to an entity, and what happened there.</summary>
public static class AirInteraction
{
    public const int NONE = 0;
    public const int REMOVE = 1;
    public const int FALL_OFF = 2;
    public const int FLOAT = 3;
    public const int ACTION_REMOVE = 0;
    public const int ACTION_ENTER = 1;
    public const int ACTION_EXIT = 2;
}
