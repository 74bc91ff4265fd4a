using Lumo.Vanilla.GameContent.Contraptions.Chapter4;
using Lumo.Vanilla.GameContent.Contraptions.Chapter5;

namespace Lumo.Playthrough;

// What he knows of the fourth chapter's cards.
public sealed partial class AlertGardener
{
    private const int MOST_BARRELS = 5;
    private const int MOST_POTS = 2;
    private const int LANES_APART = 2;
    // The wind takes whoever is higher up.
    private const float WIND_HEIGHT = 10;
    private const float WORTH_A_FAN = 400;
    private const int WORTH_A_STORM = 8;

    private static Dictionary<string, Craft> Mausoleum => new()
    {
        ["repeatenser"] = new(0) { Shoots = true, IsForLater = true },
        // From between two lanes it looks after both, too.
        ["triplenser"] = new(3, static (gardener, card, lane) =>
            gardener.IsSettled && lane.Index % LANES_APART == 1 && !lane.Machines.Contains(card)
                ? gardener.Insert(card, lane, FIRST_SHOOTER_COLUMN, LAST_SMALL_COLUMN) : null)
        {
            IsSavedFor = true,
            Shoots = true,
            IsForLater = true,
        },
        // Whoever hides behind another comes back behind the machines.
        ["splitenser"] = new(7, static (gardener, card, lane) =>
            (lane.Behind > 0 || lane.Ground.Kinds.ContainsKey(VanillaEnemyID.wickedHermitZombie)) && !lane.Machines.Contains(card)
                ? gardener.Insert(card, lane, LAST_SHOOTER_COLUMN, FIRST_SHOOTER_COLUMN) : null)
        {
            Against = Craft.Enemies("wicked_hermit_zombie"),
            Shoots = true,
        },
        ["black_hole_bomb"] = new(5) { IsSavedFor = true },
        ["necrotombstone"] = new(4, static (gardener, card, lane) =>
            gardener.IsSettled && !lane.IsUrgent && lane.Shooters > 0 && !lane.Machines.Contains(card)
                ? gardener.hand.Plant(card, lane.Index, FIRST_SHOOTER_COLUMN, LAST_SMALL_COLUMN) : null)
        {
            IsSavedFor = true,
        },
        // The sooner it stands, the more starshards it sees. Each of them is worth two blueprints to it.
        ["desire_pot"] = new(4, static (gardener, card, lane) =>
            !lane.IsUrgent && gardener.CountMachines(card) < MOST_POTS ? gardener.Insert(card, lane, 0, LAST_SMALL_COLUMN) : null)
        {
            // It gives the two dearest blueprints once more: two machines last longer than a burst of arrows.
            Evoke = static (gardener, _, _) => gardener.hand.AreLastCharged(DesirePot.EVOCATION_CARD_COUNT),
        },
        ["firework_dispenser"] = new(5, static (gardener, card, lane) =>
            lane.Sky.Enemies > 0 && !gardener.IsLit(card, lane) ? gardener.Insert(card, lane, LAST_SHOOTER_COLUMN, FIRST_SHOOTER_COLUMN) : null)
        {
            Against = Craft.Enemies("ghast", "anubisand", "zombie_cloud", "undead_flying_object"),
        },
        // The first powder lies there soon, so it also pays for the beginning.
        ["gunpowder_barrel"] = new(4, static (gardener, card, lane) =>
            gardener.WantsProducers && !lane.IsUrgent && gardener.CountMachines(card) < MOST_BARRELS
                ? gardener.hand.Plant(card, lane.Index, 0, 1, swims: false) : null),
        ["beacon"] = new(3, static (gardener, card, lane) =>
            gardener.IsSettled && lane.Index % LANES_APART == 1 && !lane.IsUrgent && !lane.Machines.Contains(card)
                ? gardener.hand.Plant(card, lane.Index, FIRST_SHOOTER_COLUMN, LAST_SMALL_COLUMN) : null)
        {
            IsSavedFor = true,
        },
        // It blows over everybody in its lane, wherever it stands.
        ["wooden_fan"] = new(6, static (gardener, card, lane) =>
            gardener.CountLight(lane) >= WORTH_A_FAN || gardener.IsWorthAStorm || (lane.IsUrgent && lane.Enemies > 1 && lane.FrontColumn <= LAST_SMALL_COLUMN)
                ? gardener.hand.Plant(card, lane.Index, gardener.Level.GetMaxColumnCount() - 1, 0) : null)
        {
            Press = static (gardener, _, lane) => lane.Enemies > 0 && !gardener.IsWorthAStorm,
            Evoke = static (gardener, fan, _) => gardener.IsWorthAStorm && !WoodenFan.IsLaunched(fan),
        },
    };

    // With a starshard the fan blows over the whole lawn.
    private bool IsWorthAStorm => Level.CanUseStarshard() && Level.GetStarshardCount() > 0 && Level.FindEntities(IsEnemy).Count(IsOnLawn) >= WORTH_A_STORM;

    private Entity? FindPot() =>
        Level.FindFirstEntity(static entity => entity.IsEntityOf(VanillaContraptionID.desirePot) && !entity.IsDead && entity.CanEvoke());

    // Its burst reaches the next lanes.
    private bool IsLit(NamespaceID card, Lane lane) =>
        Level.EntityExists(entity => entity.IsEntityOf(card) && !entity.IsDead && Math.Abs(entity.GetLane() - lane.Index) <= 1);

    // The wind carries off whoever has no ground under his feet.
    private float CountLight(Lane lane) => Level
        .FindEntities(enemy => IsEnemy(enemy) && enemy.GetLane() == lane.Index && IsOnLawn(enemy)
            && (enemy.GetRelativeY() > WIND_HEIGHT || enemy.IsEntityOf(VanillaEnemyID.talismanZombie)))
        .Sum(GetHealth);
}
