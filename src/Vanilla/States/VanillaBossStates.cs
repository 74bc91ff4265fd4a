namespace Lumo.Vanilla.States;

/// <summary>The states that all bosses know, and those that some have of their own, numbered from the private number on.</summary>
public static class VanillaBossStates
{
    public const int IDLE = 0;
    public const int APPEAR = 1;
    public const int STUNNED = 2;
    public const int DEATH = 3;
    public const int PRIVATE_NUMBER = 10000;

    public const int DAZIZ_DANMAKU = PRIVATE_NUMBER;
    public const int DAZIZ_HAMMER = PRIVATE_NUMBER + 1;
    public const int DAZIZ_GAP_BOMB = PRIVATE_NUMBER + 2;
    public const int DAZIZ_CAMERA = PRIVATE_NUMBER + 3;
    public const int DAZIZ_BACKFLIP = PRIVATE_NUMBER + 4;
    public const int DAZIZ_FRONTFLIP = PRIVATE_NUMBER + 5;
    public const int DAZIZ_FABRIC = PRIVATE_NUMBER + 6;

    public const int WITHER_CHARGE = PRIVATE_NUMBER;
    public const int WITHER_EAT = PRIVATE_NUMBER + 1;
    public const int WITHER_SWITCH = PRIVATE_NUMBER + 2;
    public const int WITHER_SUMMON = PRIVATE_NUMBER + 3;
}
