namespace Lumo.Vanilla.GameContent.Bosses;

public static class Nightmareaper
{
    public static void Enrage(Entity boss) => throw new NotImplementedException($"{VanillaBossID.nightmareaper} is still to come");
}
