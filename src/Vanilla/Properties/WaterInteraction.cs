namespace Lumo.Vanilla.Properties;

/// <summary>What water does to an entity, and what happened there.</summary>
public static class WaterInteraction
{
    public const int NONE = 0;
    public const int REMOVE = 1;
    public const int DROWN = 2;
    public const int FLOAT = 3;
    public const int ACTION_REMOVE = 0;
    public const int ACTION_ENTER = 1;
    public const int ACTION_EXIT = 2;
}
