using Lumo.Playthrough.Worth;

namespace Lumo.Battles.Tests;

/// <summary>Every contraption is worth its cost somewhere. Here are some of each kind; <c>./bench worth</c> and <c>./bench starshards</c> try all.</summary>
public class WorthTests
{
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
        const float WORTHWHILE = 300;
        var (plain, evoked) = (Evocation.Try(kind, evoked: false), Evocation.Try(kind, evoked: true));
        Assert.True(evoked > plain + WORTHWHILE, $"{evoked:0} with a starshard, {plain:0} without.");
    }

    // An archer beside it would hit neither the one nor the other.
    [Theory]
    [MemberData(nameof(Counters))]
    public void Contraption_beats_whom_it_is_chosen_against(string kind, string tag)
    {
        var flies = tag == VanillaCounterTagID.flyingEnemy.Path;
        var trial = new Trial(kind, tag)
        {
            Siege = new(flies ? "anubisand" : "cave_spider"),
            // The wall is for the sand that the fliers shed.
            Friends = flies ? [new("dispenser", 1), new("obsidian", 4)] : [new("dispenser", 1)],
            Use = static garden => garden.Aim(5),
            Seconds = 60,
        };
        using var garden = new Garden(trial, seed: 1);
        garden.Put(new(kind, 3));
        garden.Play();
        Assert.True(garden.Result > 0);
    }

    [Fact]
    public void Everything_for_sale_is_tried() =>
        Assert.Empty(FullGame.All<EntityDefinition>().Where(static definition => definition.Type == EntityTypes.PLANT)
            .Select(static definition => definition.GetID().Path).Except(Trials.All.Select(static trial => trial.Kind)).Except(notForSale));
}
