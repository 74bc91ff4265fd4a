/*
 * Ground flagged as air, with cloth as its fallback placing sound.
 */
namespace Lumo.Vanilla.Grids;

[AutoGridDefinition(VanillaGridNames.air)]
public class AirGrid : VanillaGridDefinition
{
    public AirGrid(string nsp, string name) : base(nsp, name, VanillaSoundID.cloth) => SetProperty(LogicGridProps.IS_AIR, true);
}
