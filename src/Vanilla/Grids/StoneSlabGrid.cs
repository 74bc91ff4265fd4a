/*
 * Ground flagged as a slab, sharing the stone fallback sound.
 */
namespace Lumo.Vanilla.Grids;

[AutoGridDefinition(VanillaGridNames.stoneSlab)]
public class StoneSlabGrid : VanillaGridDefinition
{
    public StoneSlabGrid(string nsp, string name) : base(nsp, name, VanillaSoundID.stone) => SetProperty(LogicGridProps.IS_SLAB, true);
}
