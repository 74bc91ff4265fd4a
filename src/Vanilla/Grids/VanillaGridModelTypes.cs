/*
 * Numbers for the ground models, chosen by GetGridModelType in VanillaGridExt.
 */
namespace Lumo.Vanilla.Grids;

public static class VanillaGridModelTypes
{
    public const int TYPE_NORMAL = 0;
    public const int TYPE_WATER = 1;
    public const int TYPE_CLOUD = 2;
    public const int TYPE_SLOPE = 3;
}
