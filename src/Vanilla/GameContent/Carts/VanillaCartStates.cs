namespace Lumo.Vanilla.GameContent.Carts;

public static class VanillaCartStates
{
    public const int IDLE = 0;
    public const int TRIGGERED = 1;
}
