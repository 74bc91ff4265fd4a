using Lumo.Levels.Parts;
using Lumo.Vanilla.GameContent.Bosses;

namespace Lumo.Battles.Tests;

/// <summary>What is heard of battles in which much happens at once.</summary>
public class SoundTests
{
    private static readonly NamespaceID chew = new("lumo", "chew");

    [Fact]
    public void Whoever_eats_is_heard_and_crowds_take_turns()
    {
        var battle = new Battle(EndlessNight.ID, with: [new EndlessNight()]);
        var cries = new EnemyCries();
        var rng = new RandomGenerator(1);
        int Listen(float seconds)
        {
            battle.Sounds.Played.Clear();
            for (var tick = 0; tick < seconds * battle.Level.TPS; tick++)
            {
                battle.Run();
                cries.UpdateCries(battle.Level, rng);
            }
            return battle.Sounds.Played.Count(sound => sound == chew);
        }

        var walls = Enumerable.Range(1, 3).Select(lane => battle.Spawn(VanillaContraptionID.obsidian, 5, lane)).ToList();
        battle.Spawn(VanillaEnemyID.zombie, 7, 1);
        Assert.Equal(0, Listen(0.5f));
        battle.RunUntil(() => walls[0].Health < walls[0].GetMaxHealth());
        Assert.Equal(6, Listen(3));

        battle.Spawn(VanillaEnemyID.zombie, 6, 2);
        battle.Spawn(VanillaEnemyID.zombie, 6, 3);
        battle.RunUntil(() => walls.TrueForAll(wall => wall.Health < wall.GetMaxHealth()));
        Assert.Equal(6, Listen(3));
    }

    [Fact]
    public void Blades_that_meet_many_stones_strike_one_anvil()
    {
        var battle = new Battle(EndlessNight.ID, VanillaAreaID.dream, with: [new EndlessNight()]);
        foreach (var cell in battle.Level.GetAllGrids())
            battle.Spawn(VanillaContraptionID.obsidian, cell!.Column, cell.Lane);
        var reaper = battle.Spawn(VanillaBossID.nightmareaper, 8, 2);
        battle.RunUntil(() => reaper.State == Nightmareaper.STATE_SPIN);
        var struck = 0;
        while (reaper.State == Nightmareaper.STATE_SPIN)
        {
            battle.Sounds.Played.Clear();
            battle.Run(Nightmareaper.SPIN_DAMAGE_INTERVAL);
            var anvils = battle.Sounds.Played.Count(sound => sound == VanillaSoundID.anvil);
            Assert.InRange(anvils, 0, 1);
            struck += anvils;
        }
        Assert.True(struck > 5);
    }
}
