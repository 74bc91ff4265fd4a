namespace Lumo.Logic.Commands;

/// <summary>What the console knows of a command.</summary>
[PropertyRegistryRegion("command")]
public static class LogicCommandProps
{
    /// <summary>Text key of the command's description.</summary>
    public static readonly PropertyMeta<string> DESCRIPTION = new("description");
    /// <summary>The command may only run while a level is loaded.</summary>
    public static readonly PropertyMeta<bool> MUST_IN_LEVEL = new("must_in_level");
    /// <summary>The command's syntax variants.</summary>
    public static readonly PropertyMeta<ICommandVariantMeta[]> VARIANTS = new("variants");

    public static string? GetDescription(this CommandDefinition definition) => definition.GetProperty(DESCRIPTION);
    public static void SetDescription(this CommandDefinition definition, string? value) => definition.SetProperty(DESCRIPTION, value);

    public static bool MustInLevel(this CommandDefinition definition) => definition.GetProperty(MUST_IN_LEVEL);

    public static ICommandVariantMeta[]? GetVariants(this CommandDefinition definition) => definition.GetProperty(VARIANTS);
}
