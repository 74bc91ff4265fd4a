/*
 * Checks that a buff reference, which holds IDs rather than objects, finds its buff again in a
 * restored level. The constructor builds a level with one of each kind of buff target, and Targets
 * supplies a lookup for each, used on the level and on its copy alike. A reference whose target or
 * buff is missing must give null instead of throwing.
 */
using Lumo.Engine.Tests.Game;

namespace Lumo.Engine.Tests.Buffs;

public class BuffReferenceTests
{
    private static readonly NamespaceID headSlot = new("test", "head");

    private readonly ScriptedBuff buff = new("buff");
    private readonly TestGame game;
    private readonly LevelEngine level;
    private readonly Entity entity;

    public BuffReferenceTests()
    {
        var wall = new TestEntity("wall", EntityTypes.PLANT);
        game = new TestGame(wall, new ArmorDefinition("test", "helmet", []), new TestSeed(), buff);
        level = game.CreateLevel();
        entity = level.Spawn(wall, default, null);
        entity.EquipArmorTo(headSlot, new NamespaceID("test", "helmet"));
        // Slot 1 can be filled only once there are two slots.
        level.SetSeedSlotCount(2);
        level.ReplaceSeedPackAt(1, level.CreateSeedPack(new NamespaceID("test", "seed")));
        level.AddConveyorSeedPack(new NamespaceID("test", "seed"));
    }

    /// <summary>
    /// The data is static and made without a test instance, so it holds functions that take the
    /// level, not the targets themselves. The wall is the first entity spawned and has ID 1.
    /// </summary>
    public static TheoryData<string, Func<LevelEngine, IBuffTarget?>> Targets => new()
    {
        { "level", level => level },
        { "entity", level => level.FindEntityByID(1) },
        { "armor", level => level.FindEntityByID(1)!.GetArmorAtSlot(headSlot) },
        { "seed pack", level => level.GetSeedPackAt(1) },
        { "conveyor seed pack", level => level.GetConveyorSeedPackAt(0) },
        { "cell", level => level.GetGrid(3, 2) },
    };

    [Theory, MemberData(nameof(Targets))]
    public void Leads_to_the_same_buff_in_a_restored_level(string name, Func<LevelEngine, IBuffTarget?> find)
    {
        var target = find(level) ?? throw new InvalidOperationException($"There is no {name}.");
        target.AddBuff(buff);
        // With two buffs on one target, the reference has to tell them apart by ID.
        var second = target.AddBuff(buff);
        var reference = target.GetBuffReference(second);
        Assert.Equal(second, reference.GetBuff(level));

        var restored = game.Restore(level.ToSerializable());
        var found = reference.GetBuff(restored);
        // The restored buff is another object, so its ID and its target are compared instead.
        Assert.Equal((second.ID, find(restored)), (found!.ID, found.Target));

        found.Remove();
        Assert.Null(reference.GetBuff(restored));
    }

    /// <summary>
    /// Each reference fails at its target: an entity or pack ID that was not given out, an empty
    /// armor slot on an entity that exists, and cell indices below and above the grid.
    /// </summary>
    [Fact]
    public void Leads_nowhere_when_the_target_is_gone()
    {
        Assert.Null(new BuffReferenceEntity(99, 1).GetBuff(level));
        Assert.Null(new BuffReferenceArmor(entity.ID, new NamespaceID("test", "back"), 1).GetBuff(level));
        Assert.Null(new BuffReferenceClassicSeedPack(99, 1).GetBuff(level));
        Assert.Null(new BuffReferenceConveyorSeedPack(99, 1).GetBuff(level));
        Assert.Null(new BuffReferenceLawnGrid(-1, 1).GetBuff(level));
        Assert.Null(new BuffReferenceLawnGrid(45, 1).GetBuff(level));
    }

    private sealed class TestSeed() : SeedDefinition("test", "seed");
}
