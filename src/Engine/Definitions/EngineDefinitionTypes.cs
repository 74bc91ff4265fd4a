/*
 * Gives the strings that tie a definition to its kind: the attributes carry them,
 * ContentProviderHelper asks with them, and DefinitionGroup files by what GetDefinitionType
 * returns. That return value must match the constant exactly, or typed look-ups miss the
 * definition.
 */
namespace Lumo.Engine.Definitions;

/// <summary>The kinds of definitions that the engine knows; rules and content add their own.</summary>
public static class EngineDefinitionTypes
{
    public const string ENTITY = "entity";
    public const string ENTITY_BEHAVIOUR = "entity_behaviour";
    public const string BUFF = "buff";
    public const string ARMOR = "armor";
    public const string ARMOR_BEHAVIOUR = "armor_behaviour";
    public const string SEED = "seed";
    public const string RECHARGE = "recharge";
    public const string SHELL = "shell";
    public const string PLACEMENT = "placement";
    public const string AREA = "area";
    public const string STAGE = "stage";
    public const string GRID = "grid";
    public const string SPAWN = "spawn";
    public const string DIFFICULTY = "difficulty";
}
