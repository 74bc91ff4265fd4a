/*
 * Makes a grid cell count as air for as long as the buff stays on it.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Grids;

/// <summary>A hole in the ship.</summary>
[AutoBuffDefinition(VanillaBuffNames.Grid.shipBrokenGrid)]
public class ShipBrokenGridBuff : BuffDefinition
{
    public ShipBrokenGridBuff(string nsp, string name) : base(nsp, name) => AddModifier(new BooleanModifier(LogicGridProps.IS_AIR, true, 0));
}
