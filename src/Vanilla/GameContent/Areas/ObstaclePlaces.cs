namespace Lumo.Vanilla.GameContent.Areas;

// Obstacles come up on the enemies' half of the lawn, the likelier the farther right.
internal static class ObstaclePlaces
{
    public const int FIRST_COLUMN = 5;

    public static float GetWeight(LawnGrid grid) => grid.Column - FIRST_COLUMN + 1;

    public static LawnGrid[] Find(LevelEngine level, EntityDefinition obstacle, int count, RandomGenerator rng) =>
        level.FindObstacleSpawnGrids(obstacle.GetGridLayersToTake(), rng, count, FIRST_COLUMN, GetWeight);
}
