/*
 * Plain ground whose fallback placing sound is stone.
 */
namespace Lumo.Vanilla.Grids;

[AutoGridDefinition(VanillaGridNames.stone)]
public class StoneGrid(string nsp, string name) : VanillaGridDefinition(nsp, name, VanillaSoundID.stone);
