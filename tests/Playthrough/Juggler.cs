namespace Lumo.Playthrough;

/// <summary>Keeps the pearl in play, and sends it to whoever is nearest to the house.</summary>
public sealed class Juggler(StageGame game)
{
    // As fast as a hand is, in units a tick.
    private const float HAND_SPEED = 25;
    private const float BOARD_X = 300;
    private const float BOARD_HEIGHT = 32;
    private const int TICKS_TO_FIRE = 15;
    // Between the middles of the board and of a pearl that touches it, and how far from its own middle the board still reaches.
    private const float TOUCH_DISTANCE = 24;
    private const float MOST_OFFSET = 40;

    private readonly Mouse mouse = new(game.Battle);
    private float z;

    private LevelEngine Level => game.Level;

    public void Act()
    {
        if (Level.FindFirstEntity(VanillaEffectID.breakoutBoard) is not { } board)
            return;
        var enemy = Level.GetEntities()
            .Where(static entity => entity.Type == EntityTypes.ENEMY && !entity.IsDead && entity.IsHostileEntity()).MinBy(static entity => entity.Position.X);
        var isReady = board.Target is { Removed: false };
        var wanted = isReady ? enemy?.Position.Z ?? board.Position.Z
            : FindPearl() is { } pearl ? Catch(pearl, enemy)
            : Level.GetLawnCenterZ();
        z = Math.Clamp(wanted, board.Position.Z - HAND_SPEED, board.Position.Z + HAND_SPEED);
        mouse.Point(new Vector3(BOARD_X, BOARD_HEIGHT, z), false);
        if (game.FindPickup() is { } pickup)
            game.Battle.Player.PressEntity(pickup);
        if (Level.GetLevelTime() % TICKS_TO_FIRE != 0)
            return;
        if (isReady && enemy is not null)
            game.Battle.Player.PressLawn(LawnArea.Main);
        for (var slot = 0; slot < Level.GetSeedSlotCount(); slot++)
        {
            if (Level.GetSeedPackAt(slot).CanPick())
                game.Battle.Player.PressCard(slot);
        }
    }

    /// <summary>The one that would be lost first.</summary>
    private Entity? FindPearl() => Level.GetEntities()
        .Where(static entity => entity.IsEntityOf(VanillaProjectileID.breakoutPearl) && !entity.Removed)
        .OrderByDescending(static pearl => pearl.Velocity.X < 0).ThenBy(static pearl => pearl.Position.X).FirstOrDefault();

    // The pearl flies off from the middle of the board, so a little beside it turns it.
    private float Catch(Entity pearl, Entity? enemy)
    {
        if (pearl.Velocity.X >= 0)
            return pearl.Position.Z;
        var (bottom, top) = (Level.GetGridBottomZ(), Level.GetGridTopZ());
        var arrival = pearl.Position.Z + pearl.Velocity.Z * (pearl.Position.X - BOARD_X - TOUCH_DISTANCE) / -pearl.Velocity.X;
        // Off the upper and lower edge it bounces.
        var height = top - bottom;
        var folded = MathF.Abs((arrival - bottom) % (2 * height));
        arrival = bottom + (folded > height ? 2 * height - folded : folded);
        if (enemy is null)
            return arrival;
        var slope = (enemy.Position.Z - arrival) / MathF.Max(enemy.Position.X - BOARD_X, 1);
        return arrival - Math.Clamp(slope * TOUCH_DISTANCE, -MOST_OFFSET, MOST_OFFSET);
    }
}
