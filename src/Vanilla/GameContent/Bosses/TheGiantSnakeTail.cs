namespace Lumo.Vanilla.GameContent.Bosses;

public static class TheGiantSnakeTail
{
    public static Entity[] GetFullSnake(Entity segment) => throw new NotImplementedException($"{VanillaBossID.theGiantSnakeTail} is still to come");
}
