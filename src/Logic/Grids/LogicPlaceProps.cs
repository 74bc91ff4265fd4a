/*
 * Gives typed access to two values carried by a PlaceParams; the blueprint methods set both before
 * they place the entity, so that place methods can read them through the same keys.
 */
namespace Lumo.Logic.Grids;

/// <summary>What place methods are told beside the cell and the entity.</summary>
[PropertyRegistryRegion("place_params")]
public static class LogicPlaceProps
{
    public static readonly PropertyMeta<bool> COMMAND_BLOCK = new("commandBlock");
    public static readonly PropertyMeta<int> VARIANT = new("variant");

    public static bool IsCommandBlock(this PlaceParams param) => param.GetProperty(COMMAND_BLOCK);
    public static void SetCommandBlock(this PlaceParams param, bool value) => param.SetProperty(COMMAND_BLOCK, value);
    public static int GetVariant(this PlaceParams param) => param.GetProperty(VARIANT);
    public static void SetVariant(this PlaceParams param, int value) => param.SetProperty(VARIANT, value);
}
