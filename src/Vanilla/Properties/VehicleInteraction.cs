namespace Lumo.Vanilla.Properties;

/// <summary>What a crushing vehicle does to an entity.</summary>
public static class VehicleInteraction
{
    public const int CRUSH = 0;
    public const int IGNORE = 1;
    public const int BLOCK = 2;
}
