/*
 * Gives state numbers that count up from 10000 anew for each kind of enemy, so a number can only
 * be read together with the kind: 10001 is SKELETON_HORSE_GALLOP for one and UFO_ACT for another.
 */
namespace Lumo.Vanilla.States;

/// <summary>States that only one kind of enemy has. Different kinds use the same numbers.</summary>
public static class VanillaEnemyStates
{
    public const int PRIVATE_NUMBER = 10000;
    public const int ZUDAVEZEDOV_ANGRY = PRIVATE_NUMBER;
    public const int SPIDER_CLIMB = PRIVATE_NUMBER;
    public const int SKELETON_HORSE_JUMP = PRIVATE_NUMBER;
    public const int SKELETON_HORSE_GALLOP = PRIVATE_NUMBER + 1;
    /// <summary>
    /// A further state of the same kind needs an offset that this kind does not use yet.
    /// </summary>
    public const int SKELETON_HORSE_LAND = PRIVATE_NUMBER + 2;
    public const int MUTANT_ZOMBIE_SMASH = PRIVATE_NUMBER;
    public const int MUTANT_ZOMBIE_THROW = PRIVATE_NUMBER + 1;
    public const int UFO_STAY = PRIVATE_NUMBER;
    public const int UFO_ACT = PRIVATE_NUMBER + 1;
    public const int POP_CAPTAIN_SMASH_DOWN = PRIVATE_NUMBER;
    public const int POP_CAPTAIN_SMASH_UP = PRIVATE_NUMBER + 1;
    public const int SKELETON_STATUE_REVIVING = PRIVATE_NUMBER;
    public const int HACKER_HACK = PRIVATE_NUMBER;
}
