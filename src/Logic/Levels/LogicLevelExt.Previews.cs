using System.Security.Cryptography;

namespace Lumo.Logic.Levels;

// Before the battle, the enemies to come stand beside the lawn.
public static partial class LogicLevelExt
{
    private const float PREVIEW_SPACING = 80;

    /// <summary>Where previews stand is no part of the battle, so they draw from a generator of their own.</summary>
    public static RandomGenerator PreviewRNG { get; set; } = new(RandomNumberGenerator.GetInt32(int.MaxValue));

    public static void CreatePreviewEnemies(this LevelEngine level, Rect region) =>
        level.CreatePreviewEnemies((level.GetEnemyPool() ?? []).Where(id => NamespaceID.IsValid(id)), region);

    public static void CreatePreviewEnemies(this LevelEngine level, IEnumerable<NamespaceID> spawnIDs, Rect region)
    {
        var waiting = spawnIDs
            .Select(level.Content.GetSpawnDefinition)
            .OfType<SpawnDefinition>()
            .SelectMany(definition => Enumerable.Repeat(definition, Math.Max(0, definition.GetPreviewCount())))
            .ToList();
        var placed = new List<Entity>();

        // They keep their distance, and move up by a step whenever somebody finds no room.
        for (var radius = PREVIEW_SPACING; waiting.Count > 0; radius--)
        {
            foreach (var definition in waiting.ToArray())
            {
                var x = PreviewRNG.Next(region.X, region.XMax);
                var z = PreviewRNG.Next(region.Y, region.YMax);
                var position = new Vector3(x, level.GetGroundY(x, z), z);
                if (radius > 0 && placed.Exists(other => Vector3.Distance(other.Position, position) < radius))
                    continue;

                var param = new SpawnParams();
                param.SetProperty(LogicEnemyProps.PREVIEW_ENEMY, true);
                if (definition.SpawnPreviewEntity(level, position, param) is { } enemy)
                    placed.Add(enemy);
                waiting.Remove(definition);
            }
        }
    }

    public static void RemovePreviewEnemies(this LevelEngine level)
    {
        foreach (var entity in level.FindEntities(static entity => entity.IsPreviewEnemy()))
            entity.Remove();
    }
}
