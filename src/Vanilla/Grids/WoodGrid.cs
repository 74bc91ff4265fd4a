/*
 * Plain ground whose fallback placing sound is wood.
 */
namespace Lumo.Vanilla.Grids;

[AutoGridDefinition(VanillaGridNames.wood)]
public class WoodGrid(string nsp, string name) : VanillaGridDefinition(nsp, name, VanillaSoundID.wood);
