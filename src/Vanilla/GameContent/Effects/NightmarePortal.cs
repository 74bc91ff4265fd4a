/*
 * Counts a spawn time down by one per Update and, on the tick it runs out, spawns the enemy whose
 * ID is stored on the portal, at the portal's own position. Init writes the starting time, so a
 * caller wanting another delay must set it after Init.
 */
namespace Lumo.Vanilla.GameContent.Effects;

/// <summary>Lets somebody out.</summary>
[AutoEntityBehaviourDefinition(VanillaEffectNames.nightmarePortal)]
public class NightmarePortal(string nsp, string name) : EffectBehaviour(nsp, name)
{
    public static readonly NamespaceID ID = VanillaEffectID.nightmarePortal;
    public static readonly VanillaEntityPropertyMeta<int> PROP_SPAWN_TIME = new("SpawnTime");
    public static readonly VanillaEntityPropertyMeta<NamespaceID> PROP_ENEMY_ID = new("EnemyID");

    private const int SPAWN_TIME = 15;
    private const int SORTING_ORDER = -10;

    public override void Init(Entity entity)
    {
        base.Init(entity);
        SetSpawnTime(entity, SPAWN_TIME);
        entity.SetSortingOrder(SORTING_ORDER);
    }

    public override void Update(Entity entity)
    {
        base.Update(entity);
        var time = GetSpawnTime(entity);
        if (time < 1)
            return;
        SetSpawnTime(entity, time - 1);
        // From 15, the fifteenth Update reads 1, stores 0 and spawns; later ones return early. The
        // ID is read on that tick alone, so a null or invalid one means no enemy and no second
        // try.
        if (time == 1 && GetEnemyID(entity) is { } enemy && NamespaceID.IsValid(enemy))
            entity.SpawnWithParams(enemy, entity.Position);
    }

    public static int GetSpawnTime(Entity entity) => entity.GetBehaviourField(ID, PROP_SPAWN_TIME);
    public static void SetSpawnTime(Entity entity, int value) => entity.SetBehaviourField(ID, PROP_SPAWN_TIME, value);
    public static NamespaceID? GetEnemyID(Entity entity) => entity.GetBehaviourField(ID, PROP_ENEMY_ID);
    public static void SetEnemyID(Entity entity, NamespaceID? value) => entity.SetBehaviourField(ID, PROP_ENEMY_ID, value);
}
