namespace Lumo.Logic.HeldItems;

/// <summary>The kinds of entities that a held item can point at.</summary>
[Flags]
public enum HeldTargetFlag
{
    None = 0,
    Plant = 1,
    Enemy = 2,
    Obstacle = 4,
    Boss = 8,
    Cart = 16,
    Pickup = 32,
    Projectile = 64,
    Effect = 128,
    Vulnerable = Plant | Enemy | Obstacle | Boss,
    All = 255,
}
