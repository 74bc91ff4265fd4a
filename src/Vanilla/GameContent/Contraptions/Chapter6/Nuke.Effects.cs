/*
 * Shows and sounds the blast of the nuke without doing any damage. The overloads that take only an
 * entity prepare spawn parameters, a green tint for the plain blast and a darker one at double
 * size for the evoked, and pass them down to the last overload, which does the work.
 */
namespace Lumo.Vanilla.GameContent.Contraptions.Chapter6;

public partial class Nuke
{
    public static void ExplodeEffects(Entity entity)
    {
        var param = entity.GetSpawnParams();
        param.SetProperty(EngineEntityProps.TINT, new Color(0, 0.5f, 0));
        ExplodeEffects(entity, param);
    }

    public static void ExplodeEffectsEvoked(Entity entity)
    {
        var param = entity.GetSpawnParams();
        param.SetProperty(EngineEntityProps.TINT, new Color(0, 0.25f, 0));
        param.SetProperty(EngineEntityProps.DISPLAY_SCALE, Vector3.One * 2);
        ExplodeEffects(entity, param);
    }

    public static void ExplodeEffects(Entity entity, SpawnParams smokeSpawnParam) =>
        ExplodeEffects(entity.Level, entity.Position, entity, smokeSpawnParam);

    /// <summary>
    /// The parameters go to the flash as well as the smoke, so a tint or scale set for one changes
    /// both. The smoke stands at the blast, the flash at the lawn's centre.
    /// </summary>
    public static void ExplodeEffects(LevelEngine level, Vector3 position, Entity? spawner, SpawnParams? smokeSpawnParam)
    {
        level.Spawn(VanillaEffectID.nukeSmoke, position, spawner, smokeSpawnParam);
        level.Spawn(VanillaEffectID.nukeFlash, level.GetLawnCenter(), spawner, smokeSpawnParam);
        level.PlaySound(VanillaSoundID.nukeblast, position);
        level.ShakeScreen(10, 0, 60);
    }
}
