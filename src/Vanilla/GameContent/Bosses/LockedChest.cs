namespace Lumo.Vanilla.GameContent.Bosses;

public static class LockedChest
{
    public static void ReallyDestroy(Entity chest) => throw new NotImplementedException($"{VanillaBossID.lockedChest} is still to come");
    public static void SetRevivedParams(SpawnParams param, int revivedTimes) => throw new NotImplementedException($"{VanillaBossID.lockedChest} is still to come");
    public static Entity? SmashAppear(LevelEngine level, Vector3 position, Entity? spawner, SpawnParams? param) =>
        throw new NotImplementedException($"{VanillaBossID.lockedChest} is still to come");
}
