namespace Lumo.Levels.Components;

/// <summary>What the hint arrow points at.</summary>
public enum HintArrowTargetType
{
    None = 0,
    Blueprint = 1,
    Pickaxe = 2,
    Trigger = 3,
    Entity = 4,
    Starshard = 5,
}
