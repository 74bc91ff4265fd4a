/*
 * Each call of Act picks up at most one thing and aims the mouse at the living hostile enemy with
 * the smallest X. Cards are pressed only when the level time divides by TICKS_PER_PURCHASE, so a
 * call between those ticks only collects and aims.
 */
namespace Lumo.Playthrough;

/// <summary>Rides the cart to whoever is nearest to the house, shoots, and buys what makes the gun stronger.</summary>
public sealed class Gunner(StageGame game)
{
    private const int TICKS_PER_PURCHASE = 30;
    private const float MUZZLE_HEIGHT = 34;
    // A strike is for many.
    private const int CROWD = 12;

    private readonly Mouse mouse = new(game.Battle);

    private LevelEngine Level => game.Level;

    public void Act()
    {
        if (game.FindPickup() is { } pickup)
            game.Battle.Player.PressEntity(pickup);
        var enemies = Level.GetEntities().Where(static entity => entity.Type == EntityTypes.ENEMY && !entity.IsDead && entity.IsHostileEntity()).ToArray();
        var target = enemies.MinBy(static enemy => enemy.Position.X);
        var aim = target is null ? new Vector3(Level.GetLawnCenterX(), 0, Level.GetLawnCenterZ()) : target.Position with { Y = MUZZLE_HEIGHT };
        mouse.Point(aim, target is not null);
        if (Level.GetLevelTime() % TICKS_PER_PURCHASE != 0)
            return;
        for (var slot = 0; slot < Level.GetSeedSlotCount(); slot++)
        {
            var isStrike = Level.GetSeedPackAt(slot)?.GetDefinitionID() == VanillaBlueprintID.heavyWeaponNuke;
            // The strike needs more than CROWD enemies, so twelve leave it unpressed and thirteen
            // allow it; other cards only have to be pickable.
            if ((!isStrike || enemies.Length > CROWD) && Level.GetSeedPackAt(slot).CanPick())
                game.Battle.Player.PressCard(slot);
        }
    }
}
