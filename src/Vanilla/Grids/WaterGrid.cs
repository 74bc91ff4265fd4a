/*
 * Ground flagged as water; its sound override ignores the entity's own placing sound, which other
 * grounds prefer.
 */
namespace Lumo.Vanilla.Grids;

[AutoGridDefinition(VanillaGridNames.water)]
public class WaterGrid : VanillaGridDefinition
{
    public WaterGrid(string nsp, string name) : base(nsp, name, VanillaSoundID.water) => SetProperty(LogicGridProps.IS_WATER, true);

    // Everything splashes.
    public override NamespaceID? GetPlaceSound(Entity entity) => VanillaSoundID.water;
}
