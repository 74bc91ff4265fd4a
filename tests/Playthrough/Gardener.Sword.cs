namespace Lumo.Playthrough;

/// <summary>On some nights the player must strike for himself.</summary>
public partial class Gardener
{
    // Whoever shines through more than that is not seen in the rain.
    private const float SEEN = 0.3f;

    // Who runs must first be met.
    private const int TICKS_PER_BLOW = 2 * TICKS_PER_MOVE;

    private Move? Strike() =>
        Level.GetHeldItemType() == LogicHeldTypes.sword && Level.GetLevelTime() % TICKS_PER_BLOW == 0
        && Level.GetEntities().Where(IsSeen).OrderBy(static enemy => enemy.Position.X).FirstOrDefault() is { } enemy
            ? Move.Strike(enemy)
            : null;

    private static bool IsSeen(Entity entity) =>
        entity.Type == EntityTypes.ENEMY && !entity.IsDead && entity.IsHostileEntity() && entity.GetTint().A > SEEN;
}
