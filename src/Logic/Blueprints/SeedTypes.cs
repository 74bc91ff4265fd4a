namespace Lumo.Logic.Blueprints;

public static class SeedTypes
{
    /// <summary>Places an entity.</summary>
    public const int ENTITY = 0;
    /// <summary>Does something of its own when picked.</summary>
    public const int OPTION = 1;
}
