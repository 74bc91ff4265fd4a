namespace Lumo.Engine.Tests.Levels;

public class SeedPackTests
{
    private static readonly NamespaceID flowerID = new("test", "flower");
    private static readonly NamespaceID stoneID = new("test", "stone");

    private readonly LevelEngine level;
    private readonly List<string> events = [];

    public SeedPackTests()
    {
        var slow = new RechargeDefinition("test", "slow");
        slow.SetProperty(EngineRechargeProps.START_MAX_RECHARGE, 6);
        slow.SetProperty(EngineRechargeProps.MAX_RECHARGE, 9);
        var flower = new SeedDefinition(flowerID.SpaceName, flowerID.Path);
        flower.SetProperty(EngineSeedProps.RECHARGE_ID, slow.GetID());
        flower.SetProperty(EngineSeedProps.COST, 24.7f);
        var stone = new SeedDefinition(stoneID.SpaceName, stoneID.Path);
        stone.SetProperty(EngineSeedProps.COST, -5f);
        level = new TestGame(slow, flower, stone).CreateLevel();
        level.OnSeedAdded += index => events.Add($"added {index}");
        level.OnSeedRemoved += index => events.Add($"removed {index}");
        level.OnSeedSlotCountChanged += count => events.Add($"count {count}");
    }

    [Theory]
    [InlineData(1f, true, 6)]
    [InlineData(1f, false, 9)]
    [InlineData(0.5f, false, 18)]
    public void A_card_recharges_in_its_time(float speed, bool start, int ticks)
    {
        level.SetSeedSlotCount(1);
        var pack = level.CreateSeedPack(flowerID)!;
        level.InsertSeedPackAt(0, pack);
        pack.SetStartRecharge(start);
        for (var i = 0; i < ticks; i++)
        {
            Assert.False(pack.IsCharged());
            level.UpdateClassicSeedPacks(speed);
        }
        Assert.True(pack.IsCharged());
        level.UpdateClassicSeedPacks(speed);
        Assert.Equal(pack.GetMaxRecharge(), pack.GetRecharge());
    }

    [Fact]
    public void Cost_is_whole_and_a_card_without_a_recharge_is_always_charged()
    {
        var (flower, stone) = (level.CreateSeedPack(flowerID)!, level.CreateSeedPack(stoneID)!);
        Assert.Equal((24, 0), (flower.GetCost(), stone.GetCost()));
        Assert.Equal((false, true), (flower.IsCharged(), stone.IsCharged()));
    }

    [Fact]
    public void Slots_report_what_comes_and_goes()
    {
        level.SetSeedSlotCount(3);
        level.ReplaceSeedPacks([level.CreateSeedPack(flowerID), level.CreateSeedPack(stoneID), level.CreateSeedPack(flowerID)]);
        var last = level.GetSeedPackAt(2)!;
        level.InsertSeedPackAt(0, level.CreateSeedPack(stoneID)!);
        Assert.Equal((0, 1, 2), (level.GetSeedPackIndex(flowerID), level.GetSeedPackIndex(stoneID), level.GetSeedPackIndex(last)));

        level.ReplaceSeedPacks([level.CreateSeedPack(stoneID)]);
        level.SetSeedSlotCount(0);
        Assert.False(level.RemoveSeedPackAt(0));

        Assert.Equal(
            ["count 3", "added 0", "added 1", "added 2", "removed 0", "added 0", "removed 1", "removed 2", "removed 0", "count 0"], events);
        Assert.Equal((false, false), (last.Exists(), level.HasLevelObjectReference(last)));
    }

    [Fact]
    public void Another_definition_brings_its_own_values()
    {
        var pack = level.CreateSeedPack(flowerID)!;
        Assert.Equal(24, pack.GetCost());
        pack.ChangeDefinition(level.Content.GetSeedDefinition(stoneID)!);
        Assert.Equal((0, "ClassicSeedPack_test:stone"), (pack.GetCost(), pack.ToString()));
    }
}
