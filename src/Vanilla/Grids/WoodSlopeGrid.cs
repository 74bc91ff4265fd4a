namespace Lumo.Vanilla.Grids;

[AutoGridDefinition(VanillaGridNames.woodSlope)]
public class WoodSlopeGrid(string nsp, string name) : VanillaGridDefinition(nsp, name, VanillaSoundID.wood);
