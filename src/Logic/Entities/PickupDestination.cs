namespace Lumo.Logic.Entities;

/// <summary>Where a collected pickup flies.</summary>
public static class PickupDestination
{
    public const int ENERGY = 0;
    public const int MONEY = 1;
}
