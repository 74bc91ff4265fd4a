/*
 * The overloads all lead to two spawns that put the size into the spawn parameters, so it is set
 * from the start. With a spawner entity, the parameters come from that entity; with only a level,
 * they start empty and the blast has no spawner.
 */
namespace Lumo.Vanilla.GameContent.Effects;

/// <summary>The picture of a blast. Whoever explodes deals the damage.</summary>
[AutoEntityBehaviourDefinition(VanillaEffectNames.explosion)]
public class Explosion(string nsp, string name) : SizedEffect(nsp, name)
{
    public static Entity? Spawn(NamespaceID id, Entity spawner, Vector3 position, Vector3 size)
    {
        var param = spawner.GetSpawnParams();
        param.SetProperty(EngineEntityProps.SIZE, size);
        return spawner.Spawn(id, position, param);
    }

    public static Entity? Spawn(Entity spawner, Vector3 position, Vector3 size) => Spawn(VanillaEffectID.explosion, spawner, position, size);
    /// <summary>
    /// Size is a full width, so the radius is doubled: 20 gives 40 on each axis.
    /// </summary>
    public static Entity? Spawn(Entity spawner, Vector3 position, float radius) => Spawn(spawner, position, Vector3.One * (radius * 2));

    public static Entity? Spawn(NamespaceID id, LevelEngine level, Vector3 position, Vector3 size)
    {
        var param = new SpawnParams();
        param.SetProperty(EngineEntityProps.SIZE, size);
        return level.Spawn(id, position, null, param);
    }

    public static Entity? Spawn(LevelEngine level, Vector3 position, Vector3 size) => Spawn(VanillaEffectID.explosion, level, position, size);
    public static Entity? Spawn(LevelEngine level, Vector3 position, float radius) => Spawn(level, position, Vector3.One * (radius * 2));
}
