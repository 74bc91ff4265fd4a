namespace Lumo.Logic.Modding;

/// <summary>The regions in which the properties of framework definitions are named.</summary>
public static class LogicPropertyRegions
{
    public const string seedOption = "seed_option";
    public const string note = "note";
    public const string command = "command";
    public const string heldItem = "held_item";
    public const string optionWidget = "option_widget";
    public const string mapElement = "map_element";
}
