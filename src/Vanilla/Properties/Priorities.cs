namespace Lumo.Vanilla.Properties;

/// <summary>When a modifier or a trigger acts among others of its kind: lower ones come first, and most stand at 0.</summary>
public static class Priorities
{
    public const int FIRST = -1000;

    /// <summary>Before the others have changed anything.</summary>
    public const int EARLY = -100;

    /// <summary>What the ground adds to gravity.</summary>
    public const int GROUND_GRAVITY = 900;

    /// <summary>How water and clouds bear whoever sinks in, with all that makes him heavy.</summary>
    public const int BUOYANCY = GROUND_GRAVITY + 1;

    /// <summary>After all that adds and multiplies.</summary>
    public const int LATE = 1000;

    public const int LAST = 2000;
}
