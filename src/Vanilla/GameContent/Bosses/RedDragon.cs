namespace Lumo.Vanilla.GameContent.Bosses;

public static class RedDragon
{
    public static void Stun(Entity boss, float seconds) => throw new NotImplementedException($"{VanillaBossID.redDragon} is still to come");
}
