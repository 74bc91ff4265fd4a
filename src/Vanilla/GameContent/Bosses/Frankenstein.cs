namespace Lumo.Vanilla.GameContent.Bosses;

public static class Frankenstein
{
    public static void Paralyze(Entity boss, Entity source) => throw new NotImplementedException($"{VanillaBossID.frankenstein} is still to come");
}
