/*
 * Exclusive state codes, not bit flags: WALK | MELEE_ATTACK would give 3, which is CAST.
 */
namespace Lumo.Logic.Entities;

/// <summary>What an enemy is doing.</summary>
public static class LogicEnemyStates
{
    public const int IDLE = 0;
    public const int WALK = 1;
    public const int MELEE_ATTACK = 2;
    public const int CAST = 3;
    public const int DEATH = 4;
    public const int RANGED_ATTACK = 5;
    public const int LEAVE = 6;
}
