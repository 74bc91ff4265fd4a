/*
 * Numbers for a pickup's state: idle is 0, collected 1.
 */
namespace Lumo.Vanilla.Pickups;

public static class VanillaPickupStates
{
    public const int IDLE = 0;
    public const int COLLECTED = 1;
}
