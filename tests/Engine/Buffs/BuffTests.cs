/*
 * Covers the life of a buff on an entity: the order of its effects, changes made from within
 * hooks, lookup, modifiers, saving and allocations. Nearly every test works on one wall with two
 * definitions, slow and frozen. Slow brings a modifier, a model and an aura that write to the
 * shared log, so tests that look at the log clear or filter it first where earlier entries would
 * disturb them.
 */
using Lumo.Engine.Tests.Game;

namespace Lumo.Engine.Tests.Buffs;

public class BuffTests
{
    private static readonly NamespaceID hatID = new("test", "hat");

    private readonly ScriptedBuff slow = new("slow");
    /// <summary>
    /// Its own class lets lookups by class tell it from slow, though both are ScriptedBuff.
    /// </summary>
    private readonly ScriptedBuff frozen = new FrozenBuff("frozen");
    private readonly List<string> log = [];
    private readonly LevelEngine level;
    private readonly Entity entity;

    public BuffTests()
    {
        slow.AddModifier(new LoggingModifier(log, EngineEntityProps.GRAVITY, 2));
        slow.AddModelInsertion("head", hatID, new NamespaceID("test", "straw_hat"));
        // This aura names no targets, so it gives nobody a frozen buff and only logs its start and
        // end.
        slow.AddAura(new ScriptedAura("frozen") { Added = _ => log.Add("aura on"), Removed = _ => log.Add("aura off") });
        var wall = new TestEntity("wall", EntityTypes.PLANT);
        level = new TestGame(wall, slow, frozen).CreateLevel();
        entity = level.Spawn(wall, default, null);
    }

    [Fact]
    public void What_a_buff_does_comes_in_order_and_leaves_in_another()
    {
        entity.PostPropertyChanged += (_, before, after) => log.Add($"gravity {before} > {after}");
        entity.OnModelInsertionAdded += insertion => log.Add($"{insertion.key} on {insertion.anchorName}");
        entity.OnModelInsertionRemoved += insertion => log.Add($"{insertion.key} off");
        slow.Created = _ => log.Add("created");
        slow.Added = buff => log.Add($"added to {buff.Target}");
        slow.Removed = buff => log.Add($"removed from {buff.Target}");

        // Frozen is a ScriptedBuff too, yet the class must lead to slow here.
        var buff = entity.AddBuff<ScriptedBuff>();
        // The property and the model are already in place when the modifier, aura and buff hooks
        // run.
        Assert.Equal(["created", "gravity 0 > 2", "test:hat on head", "modifier on", "aura on", $"added to {entity}"], log);

        log.Clear();
        buff.Remove();
        // A second removal does nothing, so the log below holds each entry once.
        buff.Remove();
        // Removal is not the reverse of adding: the hooks run first, while the target is still
        // set, and only then do gravity and model go back.
        Assert.Equal(["modifier off", "aura off", $"removed from {entity}", "gravity 2 > 0", "test:hat off"], log);
        Assert.Null(buff.Target);
    }

    /// <summary>
    /// Both buffs bring the same model under the same key, so the entity announces it once when it
    /// comes and once when the last of them goes.
    /// </summary>
    [Fact]
    public void A_model_stays_until_the_last_buff_that_brings_it_is_gone()
    {
        entity.OnModelInsertionAdded += _ => log.Add("on");
        entity.OnModelInsertionRemoved += _ => log.Add("off");
        var first = entity.AddBuff(slow);
        var second = entity.AddBuff(slow);
        first.Remove();
        Assert.DoesNotContain("off", log);
        second.Remove();
        // The modifier and the aura have written to the log as well, so their entries are left
        // out.
        Assert.Equal(["on", "off"], log.Where(entry => entry is "on" or "off"));
    }

    /// <summary>
    /// An update goes over the buffs that were there when it began. The removed frozen buff still
    /// gets its turn, without a target, while the one added in its place waits. In the next update
    /// that one is removed before its turn, and so gets only its last.
    /// </summary>
    [Fact]
    public void Buffs_may_add_and_remove_buffs_while_they_are_updated()
    {
        var updates = new List<string>();
        slow.Updated = buff =>
        {
            updates.Add("slow");
            entity.RemoveBuffs(frozen);
            entity.AddBuff(frozen);
        };
        frozen.Updated = buff => updates.Add(buff.Target is null ? "frozen, its last" : "frozen");
        entity.AddBuff(slow);
        entity.AddBuff(frozen);

        level.Update();
        Assert.Equal(["slow", "frozen, its last"], updates);
        level.Update();
        Assert.Equal(["slow", "frozen, its last", "slow", "frozen, its last"], updates);
        Assert.Equal(1, entity.GetBuffCount(frozen));
    }

    [Fact]
    public void Removing_many_starts_with_the_last_and_survives_hooks_that_remove_more()
    {
        var buffs = Enumerable.Range(0, 4).Select(_ => entity.AddBuff(frozen)).ToArray();
        var removed = new List<long>();
        // Removal starts with buffs[3], whose hook takes 1 and 2 in the order given, and 0 is left
        // for the outer call.
        frozen.Removed = buff =>
        {
            removed.Add(buff.ID);
            if (buff == buffs[3])
                entity.RemoveBuffs([buffs[1], buffs[2]]);
        };

        // Only the two that this call removed itself are counted, 3 and 0, not the two that went
        // in the hook.
        Assert.Equal(2, entity.RemoveBuffs(frozen));
        Assert.Equal([buffs[3].ID, buffs[1].ID, buffs[2].ID, buffs[0].ID], removed);
        Assert.Equal(0, entity.RemoveBuffs(frozen));
        Assert.False(entity.RemoveBuff(buffs[0]));
    }

    [Fact]
    public void Buffs_are_found_by_definition_identifier_and_class()
    {
        var first = entity.AddBuff(slow);
        var second = entity.AddBuff(frozen);
        var third = entity.AddBuff(frozen);

        Assert.Equal([first], entity.GetBuffs(slow));
        Assert.Equal([second, third], entity.GetBuffs(frozen.GetID()));
        Assert.Equal([second, third], entity.GetBuffs<FrozenBuff>());
        // A class also finds the definitions derived from it, so the two frozen buffs count here.
        Assert.Equal(3, entity.GetBuffCount<ScriptedBuff>());
        Assert.Equal(first, entity.GetFirstBuff<BuffDefinition>());
        Assert.Equal(second, entity.GetFirstBuff<FrozenBuff>());
        Assert.Equal(third, entity.GetBuff(third.ID));

        entity.RemoveBuffs<FrozenBuff>();
        Assert.False(entity.HasBuff<FrozenBuff>());
        Assert.False(entity.HasBuff(frozen));
        // The removed object is no longer found, even by itself.
        Assert.False(entity.HasBuff(third));
        Assert.True(entity.HasBuff<ScriptedBuff>());
        Assert.True(entity.HasBuff(new NamespaceID("test", "slow")));
        Assert.True(entity.HasBuff(first));
    }

    [Fact]
    public void A_modifier_follows_the_property_of_its_buff()
    {
        // The game does not know this definition; passing the object itself is enough to add it.
        var heavy = new ScriptedBuff("heavy");
        heavy.AddModifier(new FloatModifier(EngineEntityProps.GRAVITY, NumberOperator.Add, Props.WEIGHT, 0));
        var light = entity.AddBuff(heavy);
        var other = entity.AddBuff(heavy);

        light.SetProperty(Props.WEIGHT, 1f);
        other.SetProperty(Props.WEIGHT, 10f);
        // Each buff has its own WEIGHT, so the one modifier definition adds 1 and 10.
        Assert.Equal(11, entity.GetProperty(EngineEntityProps.GRAVITY));

        other.Remove();
        // Once removed, a buff may still change its properties without reaching the entity.
        other.SetProperty(Props.WEIGHT, 20f);
        Assert.Equal(1, entity.GetProperty(EngineEntityProps.GRAVITY));
    }

    [Fact]
    public void An_unknown_buff_throws_and_is_not_there()
    {
        var exception = Assert.Throws<MissingDefinitionException>(() => entity.AddBuff(new NamespaceID("test", "unknown")));

        Assert.Equal("Trying to create a buff with missing definition test:unknown", exception.Message);
        // The failed attempt has used up ID 1.
        Assert.Equal(2, entity.AddBuff(slow).ID);
    }

    /// <summary>
    /// Restoring must bring back state without running creation or adding again. The IDs tell the
    /// story: the removed buff had 1, slow has 2, and a buff that was made but not added took 3.
    /// </summary>
    [Fact]
    public void Buffs_come_back_as_they_were_without_their_hooks()
    {
        entity.AddBuff(frozen).Remove();
        var buff = entity.AddBuff(slow);
        buff.SetProperty(Props.WEIGHT, 3f);
        entity.NewBuff(frozen);
        // Were this hook to run on restoring, WEIGHT would come back as 1 instead of 3.
        slow.Created = buff => buff.SetProperty(Props.WEIGHT, 1f);
        slow.Added = _ => log.Add("added");
        log.Clear();

        var saved = entity.ToSerializable();
        // A saved buff whose definition is unknown is to be dropped, without stopping the others
        // from loading.
        saved.buffs!.buffs!.Add(new SerializableBuff { id = 9, definitionID = new NamespaceID("test", "unknown") });
        var restored = Entity.CreateFromSerializable(saved, level)!;
        restored.LoadFromSerializable(saved);

        Assert.Empty(log);
        var back = Assert.Single(restored.GetBuffs<BuffDefinition>());
        Assert.Equal((buff.ID, restored, 3f), (back.ID, back.Target, back.GetProperty(Props.WEIGHT)));
        // The modifier works again, though its PostAdd hook has logged nothing.
        Assert.Equal(2, restored.GetProperty(EngineEntityProps.GRAVITY));
        // The counter itself is saved: it goes on at 4, neither reusing 3 nor jumping past the
        // dropped 9.
        Assert.Equal(4, restored.Buffs.AllocBuffID());
    }

    [Fact]
    public void Asking_and_updating_allocate_nothing()
    {
        entity.AddBuff(slow);
        entity.AddBuff(frozen);
        IBuffTarget target = entity;

        // The first three answers are true, so && goes on to the last and none of the queries is
        // skipped.
        Assert.Equal(0, Allocations.Of(() =>
            target.HasBuff<FrozenBuff>() && target.HasBuff(slow) && target.HasBuff(slow.GetID()) && target.GetFirstBuff<FrozenBuff>() is null));
        Assert.Equal(0, Allocations.Of(entity.Update));
    }

    /// <summary>
    /// WEIGHT drives the modifier in one test and serves as saved state in another.
    /// </summary>
    [PropertyRegistryRegion("buff_test")]
    public static class Props
    {
        public static readonly PropertyMeta<float> WEIGHT = new("weight");
    }

    private sealed class FrozenBuff(string name) : ScriptedBuff(name);

    /// <summary>
    /// Logs only its hooks; the change of gravity comes from FloatModifier and is logged by the
    /// entity's event.
    /// </summary>
    private sealed class LoggingModifier(List<string> log, PropertyKey<float> key, float value) : FloatModifier(key, NumberOperator.Add, value, 0)
    {
        public override void PostAdd(IModifierSource container, IBuffTarget target) => log.Add("modifier on");
        public override void PostRemove(IModifierSource container, IBuffTarget target) => log.Add("modifier off");
    }
}
