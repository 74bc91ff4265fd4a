namespace Lumo.Vanilla.States;

/// <summary>The states that all bosses know. Each numbers its own from the private number on.</summary>
public static class VanillaBossStates
{
    public const int IDLE = 0;
    public const int APPEAR = 1;
    public const int STUNNED = 2;
    public const int DEATH = 3;
    public const int PRIVATE_NUMBER = 10000;
}
