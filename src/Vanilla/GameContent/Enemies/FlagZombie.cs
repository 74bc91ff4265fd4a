namespace Lumo.Vanilla.GameContent.Enemies;

/// <summary>Runs ahead of a huge wave. In the puzzle mode it brings one.</summary>
[AutoEntityBehaviourDefinition(VanillaEnemyNames.flagZombie)]
public class FlagZombie(string nsp, string name) : EntityBehaviourDefinition(nsp, name)
{
    private const float SPEED_FACTOR = 2;

    private static readonly NamespaceID[] followers = [VanillaSpawnID.zombie, VanillaSpawnID.leatherCappedZombie, VanillaSpawnID.ironHelmettedZombie];

    public override void Init(Entity entity)
    {
        base.Init(entity);
        entity.SetModelProperty("HasFlag", true);
        if (entity.GetFirstBuff<RandomEnemySpeedBuff>() is { } speed)
            RandomEnemySpeedBuff.SetSpeed(speed, SPEED_FACTOR);
        var level = entity.Level;
        if (!level.IsIZombie())
            return;
        level.PlaySound(VanillaSoundID.siren);
        for (var lane = 0; lane < level.GetMaxLaneCount(); lane++)
        {
            foreach (var follower in followers)
                level.SpawnEnemy(follower, lane);
        }
    }
}
