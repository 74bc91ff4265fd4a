namespace Lumo.Vanilla.GameContent.Bosses;

public static class TheGiant
{
    public static void Stun(Entity boss, int timeout) => throw new NotImplementedException($"{VanillaBossID.theGiant} is still to come");
    public static bool CanAttractByBlackhole(Entity boss) => throw new NotImplementedException($"{VanillaBossID.theGiant} is still to come");
}
