namespace Lumo.Engine.Tests.Levels;

public class ConveyorTests
{
    private static readonly NamespaceID cardA = new("test", "a");
    private static readonly NamespaceID cardB = new("test", "b");
    private static readonly NamespaceID unknownCard = new("test", "unknown");

    private readonly LevelEngine level = new TestGame(new StepSeed("a"), new StepSeed("b")).CreateLevel(seed: 5);

    [Fact]
    public void Cards_are_drawn_by_the_copies_left()
    {
        IConveyorPoolEntry[] pool = [new Entry(cardA, 3), new Entry(cardB, 1)];
        var expected = new List<NamespaceID>();
        var twin = new TestGame().CreateLevel(seed: 5).GetConveyorRNG();
        for (var left = (a: 3, b: 1); left.a + left.b > 0;)
        {
            var drawn = twin.Next(0, left.a + left.b) < left.a ? cardA : cardB;
            expected.Add(drawn);
            left = drawn == cardA ? (left.a - 1, left.b) : (left.a, left.b - 1);
        }

        var packs = expected.Select(_ => level.ConveyRandomSeedPack(pool)!).ToArray();

        Assert.Equal(expected, packs.Select(pack => pack.GetDefinitionID()));
        Assert.Equal(expected, packs.Select(pack => pack.GetDrawnConveyorSeed()!));
        Assert.Null(level.ConveyRandomSeedPack(pool));
    }

    [Fact]
    public void An_empty_draw_pile_is_refilled_with_what_was_used()
    {
        IConveyorPoolEntry[] pool = [new Entry(cardA, 1, minCount: 1), new Entry(cardB, 1)];
        level.DrawConveyorSeed(pool);
        level.DrawConveyorSeed(pool);
        Assert.Equal(cardA, level.DrawConveyorSeed(pool));
        Assert.Equal(-1, level.GetSeedCountInConveyorDiscardPile(cardA));

        level.PutSeedToConveyorDiscardPile(cardB, 2);
        level.RefillConveyorPool(pool);
        Assert.Equal((1, 2), (level.GetSeedCountFromConveyorDrawPile(cardA, 1), level.GetSeedCountFromConveyorDrawPile(cardB, 1)));
    }

    [Fact]
    public void More_copies_out_than_the_pool_has_do_not_spoil_the_draw()
    {
        level.TakeSeedFromConveyorDrawPile(cardA, 5);
        for (var i = 0; i < 20; i++)
            Assert.Equal(cardB, level.DrawConveyorSeed([new Entry(cardA, 1), new Entry(cardB, 50)]));
    }

    [Fact]
    public void A_card_that_cannot_be_conveyed_stays_in_the_pool()
    {
        Assert.Null(level.ConveyRandomSeedPack([new Entry(unknownCard, 2)]));
        Assert.Equal(2, level.GetSeedCountFromConveyorDrawPile(unknownCard, 2));

        level.SetConveyorSlotCount(1);
        level.AddConveyorSeedPack(cardA);
        var draws = StateInspector.Hash(level.GetConveyorRNG().ToSerializable());
        Assert.Null(level.ConveyRandomSeedPack([new Entry(cardA, 2)]));
        Assert.Equal(draws, StateInspector.Hash(level.GetConveyorRNG().ToSerializable()));
    }

    [Fact]
    public void The_belt_closes_up()
    {
        var removed = new List<int>();
        level.OnConveyorSeedRemoved += removed.Add;
        var packs = new[] { cardA, cardB, cardA }.Select(id => level.AddConveyorSeedPack(id)!).ToArray();
        Assert.Null(level.InsertConveyorSeedPackAt(4, cardA));
        level.RemoveConveyorSeedPackAt(0);
        Assert.Equal([-1, 0, 1], packs.Select(pack => pack.GetIndex()));
        level.ClearConveyorSeedPacks();
        Assert.Equal([0, 1, 0], removed);
        Assert.All(packs, pack => Assert.False(level.HasLevelObjectReference(pack)));
    }

    [Fact]
    public void A_card_returns_to_the_end_of_a_belt_that_became_shorter()
    {
        var added = new List<int>();
        var pack = level.AddConveyorSeedPack(cardA)!;
        level.RemoveConveyorSeedPackAt(0);
        level.OnConveyorSeedAdded += added.Add;
        level.ReturnConveyorSeedPack(3, pack);
        Assert.Equal((0, 0), (pack.GetIndex(), Assert.Single(added)));
    }

    [Fact]
    public void A_pool_by_itself_counts_each_kind_at_least_once()
    {
        var pool = new SeedPool();
        pool.Add(cardA, 2);
        pool.Add(cardB, 0);
        Assert.Equal(3, pool.GetCardPoolSum());
        Assert.Equal(cardB, pool.Draw(2));
        Assert.Equal("test:a: 2/2;test:b: -1/0;", pool.ToString());
        Assert.Throws<InvalidOperationException>(() => pool.Put(cardA, 1));
        Assert.Throws<ArgumentException>(() => pool.Add(cardA, 1));
        Assert.Throws<ArgumentException>(() => pool.Remove(unknownCard));
    }

    private sealed class Entry(NamespaceID id, int count, int minCount = 0) : IConveyorPoolEntry
    {
        public NamespaceID ID => id;
        public int Count => count;
        public int MinCount => minCount;
    }
}
