/*
 * Carries the grid pointed at and the pointer's positions; the level comes from the grid.
 */
namespace Lumo.Logic.HeldItems;

public readonly record struct HeldItemTargetGrid(LawnGrid Target, Vector2 LocalPointerPosition, Vector3 ScreenPosition) : IHeldItemTarget
{
    public LevelEngine GetLevel() => Target.Level;
}
