/*
 * Creates one instance of each spawn condition when the type is initialised, and shares it with
 * every placement that names it. Any state kept inside a condition would therefore be common to
 * all those placements, so per-placement data belongs elsewhere.
 */
namespace Lumo.Vanilla.GameContent.Placements;

/// <summary>Where things may stand.</summary>
public static class VanillaSpawnConditions
{
    public static readonly SpawnCondition any = new AnySpawnCondition();
    public static readonly SpawnCondition normal = new NormalSpawnCondition();
    public static readonly SpawnCondition buried = new BuriedSpawnCondition();
    public static readonly SpawnCondition aquatic = new AquaticSpawnCondition();
    public static readonly SpawnCondition pad = new PadSpawnCondition();
    public static readonly SpawnCondition dreamSilk = new DreamSilkSpawnCondition();
    public static readonly SpawnCondition coolingCell = new CoolingCellSpawnCondition();
    public static readonly SpawnCondition suspension = new SuspensionSpawnCondition();
    public static readonly SpawnCondition devourer = new DevourerSpawnCondition();
}
