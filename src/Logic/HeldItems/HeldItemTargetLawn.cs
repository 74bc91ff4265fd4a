/*
 * Pairs a level with the area of its lawn pointed at.
 */
namespace Lumo.Logic.HeldItems;

public readonly record struct HeldItemTargetLawn(LevelEngine Level, LawnArea Area) : IHeldItemTarget
{
    public LevelEngine GetLevel() => Level;
}
