namespace Lumo.Vanilla.GameContent.Bosses;

public static class Wither
{
    public static void Appear(Entity boss) => throw new NotImplementedException($"{VanillaBossID.wither} is still to come");
}
