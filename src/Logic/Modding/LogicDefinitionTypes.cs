/*
 * Names the kinds of definitions as string keys. The Auto attributes pass them to
 * DefinitionAttribute and the lookups in LogicGameDefinitionsExt search by them, so both sides
 * must use the same constant for a definition to be found.
 */
namespace Lumo.Logic.Modding;

/// <summary>The kinds of definitions that the framework adds to the engine's.</summary>
public static class LogicDefinitionTypes
{
    public const string HELD_ITEM = "held_item";
    public const string HELD_ITEM_BEHAVIOUR = "held_item_behaviour";
    public const string ARTIFACT = "artifact";
    public const string ENTITY_SEED = "entity_seed";
    public const string SEED_OPTION = "seed_option";
    /// <summary>
    /// Shares the class ErrorMessageDefinition with GRID_ERROR, so only the key keeps the two
    /// apart.
    /// </summary>
    public const string SEED_ERROR = "seed_error";
    public const string GRID_ERROR = "grid_error";
    public const string GRID_LAYER = "grid_layer";
    public const string NOTE = "note";
    public const string I_ZOMBIE_LAYOUT = "i_zombie_layout";
    public const string COMMAND = "command";
    public const string ARMOR_SLOT = "armor_slot";
    public const string ENTITY_COUNTER = "entity_counter";
    public const string SHAPE = "shape";
    public const string OPTION_WIDGET = "option_widget";
    public const string MAP_ELEMENT = "map_element";
    public const string MAP_ELEMENT_BEHAVIOUR = "map_element_behaviour";
}
