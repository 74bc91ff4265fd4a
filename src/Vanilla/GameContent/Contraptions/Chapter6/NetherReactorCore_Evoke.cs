/*
 * Evoking puts one enemy on each of the four cells that share an edge with the core, then sets off
 * an explosion at the core's centre with two sounds and a screen shake. The two static arrays are
 * read side by side by index, so their order decides who appears where.
 */
namespace Lumo.Vanilla.GameContent.Contraptions.Chapter6;

/// <summary>Four guests from below, on the core's side.</summary>
[AutoEntityBehaviourDefinition("nether_reactor_core/evoke")]
public class NetherReactorCore_Evoke(string nsp, string name) : ContraptionEvokeBehaviour(nsp, name)
{
    public static readonly Vector2Int[] gridOffsets = [new(1, 0), new(0, 1), new(-1, 0), new(0, -1)];
    /// <summary>
    /// Entry i belongs to entry i of gridOffsets. The loop counts by gridOffsets, so this array
    /// needs at least as many entries.
    /// </summary>
    public static readonly NamespaceID[] enemiesID =
        [VanillaEnemyID.berserker, VanillaEnemyID.netherHunter, VanillaEnemyID.mesmerizer, VanillaEnemyID.netherMage];

    private const float EXPLOSION_RADIUS = 120;

    public override void Evoke(Entity entity)
    {
        base.Evoke(entity);
        var (column, lane) = (entity.GetColumn(), entity.GetLane());
        for (var i = 0; i < gridOffsets.Length; i++)
        {
            var position = entity.Level.GetEntityGridPosition(column + gridOffsets[i].X, lane + gridOffsets[i].Y);
            entity.SpawnWithParams(enemiesID[i], position);
        }
        Explosion.Spawn(entity, entity.GetCenter(), EXPLOSION_RADIUS);
        entity.PlaySound(VanillaSoundID.explosion);
        entity.PlaySound(VanillaSoundID.witherSpawn);
        entity.Level.ShakeScreen(10, 0, 15);
    }
}
