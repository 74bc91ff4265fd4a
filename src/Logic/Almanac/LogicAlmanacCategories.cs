namespace Lumo.Logic.Almanac;

/// <summary>The almanac's categories.</summary>
public static class LogicAlmanacCategories
{
    public const string CONTRAPTIONS = "contraptions";
    public const string ENEMIES = "enemies";
    public const string ARTIFACTS = "artifacts";
    public const string MISC = "misc";
}
