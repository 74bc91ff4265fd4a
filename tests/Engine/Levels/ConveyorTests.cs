namespace Lumo.Engine.Tests.Levels;

public class ConveyorTests
{
    private static readonly NamespaceID A = new("test", "a");
    private static readonly NamespaceID B = new("test", "b");
    private static readonly NamespaceID Unknown = new("test", "unknown");

    private readonly LevelEngine level = new TestGame(new StepSeed("a"), new StepSeed("b")).CreateLevel(seed: 5);

    [Fact]
    public void Cards_are_drawn_by_the_copies_left()
    {
        IConveyorPoolEntry[] pool = [new Entry(A, 3), new Entry(B, 1)];
        var expected = new List<NamespaceID>();
        var twin = new TestGame().CreateLevel(seed: 5).GetConveyorRNG();
        for (var left = (a: 3, b: 1); left.a + left.b > 0;)
        {
            var drawn = twin.Next(0, left.a + left.b) < left.a ? A : B;
            expected.Add(drawn);
            left = drawn == A ? (left.a - 1, left.b) : (left.a, left.b - 1);
        }

        var packs = expected.Select(_ => level.ConveyRandomSeedPack(pool)!).ToArray();

        Assert.Equal(expected, packs.Select(pack => pack.GetDefinitionID()));
        Assert.Equal(expected, packs.Select(pack => pack.GetDrawnConveyorSeed()!));
        Assert.Null(level.ConveyRandomSeedPack(pool));
    }

    [Fact]
    public void An_empty_draw_pile_is_refilled_with_what_was_used()
    {
        IConveyorPoolEntry[] pool = [new Entry(A, 1, minCount: 1), new Entry(B, 1)];
        level.DrawConveyorSeed(pool);
        level.DrawConveyorSeed(pool);
        Assert.Equal(A, level.DrawConveyorSeed(pool));
        Assert.Equal(-1, level.GetSeedCountInConveyorDiscardPile(A));

        level.PutSeedToConveyorDiscardPile(B, 2);
        level.RefillConveyorPool(pool);
        Assert.Equal((1, 2), (level.GetSeedCountFromConveyorDrawPile(A, 1), level.GetSeedCountFromConveyorDrawPile(B, 1)));
    }

    [Fact]
    public void More_copies_out_than_the_pool_has_do_not_spoil_the_draw()
    {
        level.TakeSeedFromConveyorDrawPile(A, 5);
        for (var i = 0; i < 20; i++)
            Assert.Equal(B, level.DrawConveyorSeed([new Entry(A, 1), new Entry(B, 50)]));
    }

    [Fact]
    public void A_card_that_cannot_be_conveyed_stays_in_the_pool()
    {
        Assert.Null(level.ConveyRandomSeedPack([new Entry(Unknown, 2)]));
        Assert.Equal(2, level.GetSeedCountFromConveyorDrawPile(Unknown, 2));

        level.SetConveyorSlotCount(1);
        level.AddConveyorSeedPack(A);
        var draws = StateInspector.Hash(level.GetConveyorRNG().ToSerializable());
        Assert.Null(level.ConveyRandomSeedPack([new Entry(A, 2)]));
        Assert.Equal(draws, StateInspector.Hash(level.GetConveyorRNG().ToSerializable()));
    }

    [Fact]
    public void The_belt_closes_up()
    {
        var removed = new List<int>();
        level.OnConveyorSeedRemoved += removed.Add;
        var packs = new[] { A, B, A }.Select(id => level.AddConveyorSeedPack(id)!).ToArray();
        Assert.Null(level.InsertConveyorSeedPackAt(4, A));
        level.RemoveConveyorSeedPackAt(0);
        Assert.Equal([-1, 0, 1], packs.Select(pack => pack.GetIndex()));
        level.ClearConveyorSeedPacks();
        Assert.Equal([0, 1, 0], removed);
        Assert.All(packs, pack => Assert.False(level.HasLevelObjectReference(pack)));
    }

    [Fact]
    public void A_pool_by_itself_counts_each_kind_at_least_once()
    {
        var pool = new SeedPool();
        pool.Add(A, 2);
        pool.Add(B, 0);
        Assert.Equal(3, pool.GetCardPoolSum());
        Assert.Equal(B, pool.Draw(2));
        Assert.Equal("test:a: 2/2;test:b: -1/0;", pool.ToString());
        Assert.Throws<InvalidOperationException>(() => pool.Put(A, 1));
        Assert.Throws<ArgumentException>(() => pool.Add(A, 1));
        Assert.Throws<ArgumentException>(() => pool.Remove(Unknown));
    }

    private sealed class Entry(NamespaceID id, int count, int minCount = 0) : IConveyorPoolEntry
    {
        public NamespaceID ID => id;
        public int Count => count;
        public int MinCount => minCount;
    }
}
