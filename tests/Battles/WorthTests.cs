/*
 * Measures contraptions by playing them in a trial garden and comparing results with and without
 * them. Kinds with a prepared trial come from Trials, starshards go through Evocation, and the
 * counter test builds its own Trial for each pair of contraption and tag. The last test ties the
 * list of trials to the plants in the game, so a new plant needs a trial or a place in notForSale.
 */
using Lumo.Playthrough.Worth;

namespace Lumo.Battles.Tests;

/// <summary>Every contraption is worth its cost somewhere. Here are some of each kind; <c>./bench worth</c> and <c>./bench starshards</c> try all.</summary>
public class WorthTests
{
    /// <summary>
    /// Gives one row for each tag of each contraption; a contraption without counter tags gives
    /// none.
    /// </summary>
    public static IEnumerable<TheoryDataRow<string, string>> Counters =>
        from contraption in FullGame.All<EntityDefinition>()
        from tag in contraption.GetCounterTagsFor() ?? []
        select new TheoryDataRow<string, string>(contraption.GetID().Path, tag.Path);

    // They come by other ways, or cost what they stand in for.
    private static readonly string[] notForSale = ["command_block", "error_block", "velmora", "anvil", "snipenser"];

    [Theory]
    [InlineData("furnace")]
    [InlineData("obsidian")]
    [InlineData("mine_tnt")]
    [InlineData("glowstone")]
    [InlineData("punchton")]
    [InlineData("tnt")]
    [InlineData("lily_pad")]
    [InlineData("gravity_pad")]
    [InlineData("pistenser")]
    [InlineData("golden_apple")]
    [InlineData("devourer")]
    [InlineData("hellfire")]
    [InlineData("triplenser")]
    [InlineData("cooling_cell")]
    [InlineData("diamond_spikes")]
    [InlineData("brick_cannon")]
    public void Contraption_does_more_than_what_else_its_energy_buys(string kind)
    {
        var (with, instead) = Trials.All.First(trial => trial.Kind == kind).Play(seed: 1);
        Assert.True(with > instead, $"{with:0} with it, {instead:0} with the others.");
    }

    [Theory]
    [InlineData("small_dispenser")]
    [InlineData("drivenser")]
    [InlineData("triplenser")]
    [InlineData("tesla_coil")]
    [InlineData("golden_dropper")]
    [InlineData("skyward_beacon")]
    public void Starshard_makes_a_fighter_stronger(string kind)
    {
        // An absolute margin, not a ratio: a plain result of 500 needs more than 800 with the
        // starshard.
        const float WORTHWHILE = 300;
        var (plain, evoked) = (Evocation.Try(kind, evoked: false), Evocation.Try(kind, evoked: true));
        Assert.True(evoked > plain + WORTHWHILE, $"{evoked:0} with a starshard, {plain:0} without.");
    }

    // The archers beside it hit neither the one nor the other, and hardly a ghost.
    [Theory]
    [MemberData(nameof(Counters))]
    public void Contraption_beats_whom_it_is_chosen_against(string kind, string tag)
    {
        // A ratio: 200 without the fighter asks for more than 300 with it.
        const float CLEARLY = 1.5f;
        // Two tags stand for a group and get a chosen enemy, anubisand for fliers and cave_spider
        // for low ones. Otherwise the tag's own path serves as the enemy's name, so it must match
        // one.
        var flies = tag == VanillaCounterTagID.flyingEnemy.Path;
        var trial = new Trial(kind, tag)
        {
            Siege = new(flies ? "anubisand" : tag == VanillaCounterTagID.lowEnemy.Path ? "cave_spider" : tag),
            // The wall is for the sand that the fliers shed.
            Friends = [new("dispenser", 1), new("dispenser", 2), .. flies ? [new Bed("obsidian", 4)] : Array.Empty<Bed>()],
            Use = garden =>
            {
                garden.Aim(5);
                garden.Trigger(kind);
            },
            Every = 8,
            Seconds = 60,
        };
        using var with = new Garden(trial, seed: 1);
        var fighter = with.Put(new(kind, 3));
        // The furnace gets its full fuel before play begins.
        if (kind == "soul_furnace")
            SoulFurnace.SetFuel(fighter, SoulFurnace.MAX_FUEL);
        with.Play();
        // Same trial and seed as above, so the fighter put at 3 is the planned difference between
        // the two gardens.
        using var without = new Garden(trial, seed: 1);
        without.Play();
        Assert.True(with.Result > CLEARLY * without.Result, $"{with.Result:0} with it, {without.Result:0} without.");
    }

    /// <summary>
    /// Whatever remains after both exclusions is a plant that nobody tries, and the failure lists
    /// it.
    /// </summary>
    [Fact]
    public void Everything_for_sale_is_tried() =>
        Assert.Empty(FullGame.All<EntityDefinition>().Where(static definition => definition.Type == EntityTypes.PLANT)
            .Select(static definition => definition.GetID().Path).Except(Trials.All.Select(static trial => trial.Kind)).Except(notForSale));
}
