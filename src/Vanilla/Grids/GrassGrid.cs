/*
 * Plain ground whose fallback placing sound is grass.
 */
namespace Lumo.Vanilla.Grids;

[AutoGridDefinition(VanillaGridNames.grass)]
public class GrassGrid(string nsp, string name) : VanillaGridDefinition(nsp, name, VanillaSoundID.grass);
