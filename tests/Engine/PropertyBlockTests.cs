/*
 * Checks how PropertyBlock arrives at a property's value from modifiers, its own values, the
 * owner's definition and the default, and how it notifies its owner, saves and loads. Owner plays
 * the entity: it holds the block, answers for the definition and logs change notices. It feeds
 * modifiers through two Provider objects, whose libraries announce keys to be computed again.
 * Write and Read take a block through the BSON serializer without a database.
 */
using MongoDB.Bson;
using MongoDB.Bson.IO;
using MongoDB.Bson.Serialization;

namespace Lumo.Engine.Tests;

public class PropertyBlockTests
{
    private readonly Owner owner = new();

    [Fact]
    public void Reads_the_modified_value_then_its_own_then_the_definitions_then_the_default()
    {
        // Nothing is set yet, so the declared default 1 is read; TryGetProperty reports false
        // where no layer has a value.
        Assert.Equal(1, owner.Block.GetProperty(Keys.SPEED));
        Assert.False(owner.Block.TryGetProperty(Keys.POWER, out _));

        owner.Definition.SetProperty(Keys.SPEED, 5f);
        // The first read made the block remember that the definition had no speed; without this
        // call the new 5 would go unseen.
        owner.Block.ClearFallbackCaches();
        Assert.Equal(5, owner.Block.GetProperty(Keys.SPEED));

        owner.Block.SetProperty(Keys.SPEED, 10f);
        Assert.Equal(10, owner.Block.GetProperty(Keys.SPEED));

        owner.Modify(new FloatModifier(Keys.SPEED, NumberOperator.Multiply, 2, 0));
        // The modifier works on the block's own value, 10 * 2 = 20, and ignoreBuffs reads beneath
        // it.
        Assert.Equal(20, owner.Block.GetProperty(Keys.SPEED));
        Assert.Equal(10, owner.Block.GetProperty(Keys.SPEED, ignoreBuffs: true));

        Assert.True(owner.Block.RemoveProperty(Keys.SPEED));
        // With its own value gone the block computes from the definition's 5, so the modified
        // value is 5 * 2 = 10.
        Assert.Equal(10, owner.Block.GetProperty(Keys.SPEED));
        Assert.Equal(5, owner.Block.GetProperty(Keys.SPEED, ignoreBuffs: true));
    }

    [Fact]
    public void The_definition_is_asked_once_for_what_it_does_not_have()
    {
        for (var i = 0; i < 3; i++)
            Assert.Equal(1, owner.Block.GetProperty(Keys.SPEED));

        // A miss is remembered as well: three reads put one question to the definition.
        Assert.Equal(1, owner.Questions);
    }

    [Fact]
    public void Any_number_of_properties_is_told_apart()
    {
        // The defaults all differ, -1 to -300, and doubling them gives each key a value of its
        // own, so two keys sharing a slot would show up.
        var keys = Enumerable.Range(1, 300).Select(static i => new PropertyKey<int>(4000, i, -i)).ToArray();
        Assert.Equal(keys.Select(static key => key.DefaultValue), keys.Select(key => owner.Block.GetProperty(key)));
        foreach (var key in keys)
            owner.Block.SetProperty(key, key.DefaultValue * 2);
        Assert.Equal(keys.Select(static key => key.DefaultValue * 2), keys.Select(key => owner.Block.GetProperty(key)));
    }

    [Fact]
    public void The_owner_hears_of_every_computation_and_of_nothing_else()
    {
        owner.Block.SetProperty(Keys.SPEED, 10f);
        // Writing an equal value computes nothing and gives no notice.
        owner.Block.SetProperty(Keys.SPEED, 10f);
        var twice = new FloatModifier(Keys.SPEED, NumberOperator.Multiply, 2, 0);
        owner.Modify(twice);
        owner.Block.SetProperty(Keys.SPEED, 15f);
        // Adding 0 changes nothing, (15 + 0) * 2 = 30, yet it is a computation and is reported as
        // 30 > 30.
        owner.Modify(new FloatModifier(Keys.SPEED, NumberOperator.Add, 0, 0));
        owner.Unmodify(twice);
        // False arrives at the owner as triggersEvaluation, which it logs as loading.
        owner.Block.UpdateAllModifiedProperties(false);

        Assert.Equal(["1 > 10", "10 > 20", "20 > 30", "30 > 30", "30 > 15", "15 > 15 while loading"], owner.Notices);
    }

    [Fact]
    public void Modifiers_of_all_providers_are_computed_together()
    {
        owner.Block.SetProperty(Keys.SPEED, 10f);
        owner.Modify(new FloatModifier(Keys.SPEED, NumberOperator.AddMultiple, 0.5f, 0));
        owner.ModifyFromElsewhere(new FloatModifier(Keys.SPEED, NumberOperator.AddMultiple, 0.5f, 0));
        owner.ModifyFromElsewhere(new FloatModifier(Keys.SPEED, NumberOperator.Add, 5, 0));
        owner.Modify(new FloatModifier(Keys.SPEED, NumberOperator.Add, 100, 1));

        // Both multiples are summed although they come from different providers: 15 * 2 = 30, and
        // the Add of priority 1 then makes 130. Folding one provider after the other would give
        // another number.
        Assert.Equal((10 + 5) * (1 + 0.5f + 0.5f) + 100, owner.Block.GetProperty(Keys.SPEED));
    }

    [Fact]
    public void The_owner_may_set_further_properties_when_one_changes()
    {
        owner.Modify(new FloatModifier(Keys.POWER, NumberOperator.Add, 1, 0));
        // The write to POWER happens inside the notice for SPEED, so the block must cope with
        // being entered again: 10 * 2 = 20 is stored, and the modifier makes it 21.
        owner.Changed = key =>
        {
            if (key.Key == Keys.SPEED.Key)
                owner.Block.SetProperty(Keys.POWER, owner.Block.GetProperty(Keys.SPEED) * 2);
        };

        owner.Block.SetProperty(Keys.SPEED, 10f);

        Assert.Equal(21, owner.Block.GetProperty(Keys.POWER));
    }

    [Fact]
    public void Saves_its_own_values_only_and_leaves_the_modified_ones_until_they_are_computed()
    {
        owner.Block.SetProperty(Keys.SPEED, 10f);
        owner.Modify(new FloatModifier(Keys.SPEED, NumberOperator.Multiply, 2, 0));
        var document = Write(owner.Block.ToSerializable());
        // POWER was never set, so it is not written.
        Assert.Equal(["test:block/speed"], document.Names);

        var restored = new Owner();
        restored.Modify(new FloatModifier(Keys.SPEED, NumberOperator.Multiply, 3, 0));
        restored.Block.LoadFromSerializable(Read(document));
        // Loading stores 10 without computing, so the 3 made from the default, 1 * 3, stands until
        // the update gives 10 * 3 = 30. This also shows that the unmodified 10 was saved, not 20.
        Assert.Equal(3, restored.Block.GetProperty(Keys.SPEED));
        restored.Block.UpdateAllModifiedProperties(false);
        Assert.Equal(30, restored.Block.GetProperty(Keys.SPEED));
    }

    [Fact]
    public void A_saved_block_must_be_a_document()
    {
        Assert.Throws<FormatException>(() => Read(new BsonString("test:block/speed")));
        Assert.Throws<FormatException>(() => Read(new BsonArray { 1 }));
    }

    [Fact]
    public void Reading_allocates_nothing()
    {
        owner.Block.SetProperty(Keys.SPEED, 10f);
        owner.Modify(new FloatModifier(Keys.SPEED, NumberOperator.Multiply, 2, 0));

        // Covers a modified property and one that has no value at all.
        Assert.Equal(0, Allocations.Of(() => owner.Block.GetProperty(Keys.SPEED) + owner.Block.GetProperty(Keys.POWER)));
    }

    private static BsonDocument Write(SerializablePropertyBlock block)
    {
        var document = new BsonDocument();
        using var writer = new BsonDocumentWriter(document);
        new PropertyBlockSerializer().Serialize(BsonSerializationContext.CreateRoot(writer), block);
        return document;
    }

    private static SerializablePropertyBlock Read(BsonValue value)
    {
        // The reader needs a document at the root, so the value is wrapped in an element; start
        // and name are then consumed to leave the reader at the value itself, where the serializer
        // begins.
        using var reader = new BsonDocumentReader(new BsonDocument("block", value));
        reader.ReadStartDocument();
        reader.ReadName("block");
        return new PropertyBlockSerializer().Deserialize(BsonDeserializationContext.CreateRoot(reader));
    }

    /// <summary>
    /// The region becomes the middle part of the saved names, as in test:block/speed.
    /// </summary>
    [PropertyRegistryRegion("block")]
    public static class Keys
    {
        public static readonly PropertyMeta<float> SPEED = new("speed", 1f);
        public static readonly PropertyMeta<float> POWER = new("power");
    }

    /// <summary>
    /// Is both the block's target and the source of its modifiers, so a modifier with a property
    /// operand would read from this same block.
    /// </summary>
    private sealed class Owner : IModifiablePropertyTarget, IModifierSource
    {
        private readonly Provider own = new();
        private readonly Provider other = new();

        /// <summary>
        /// Field initializers run before the constructor body, so both providers exist when the
        /// block receives them.
        /// </summary>
        public Owner() => Block = new PropertyBlock(this, own, other);

        public PropertyBlock Block { get; }
        public PropertyDictionary Definition { get; } = new();
        public List<string> Notices { get; } = [];
        public Action<IPropertyKey>? Changed { get; set; }
        public int Questions { get; private set; }

        public void Modify(PropertyModifier modifier) => own.Library.AddModifierCaches([new(this, modifier)]);
        public void Unmodify(PropertyModifier modifier) => own.Library.RemoveModifierCaches([new(this, modifier)]);
        public void ModifyFromElsewhere(PropertyModifier modifier) => other.Library.AddModifierCaches([new(this, modifier)]);

        public T? GetProperty<T>(PropertyKey<T> name) => Block.GetProperty(name);

        public bool GetFallbackProperty(IPropertyKey name, out object? value)
        {
            // Counts every question, also those the definition cannot answer.
            Questions++;
            return Definition.TryGetPropertyObject(name, out value);
        }

        public void OnPropertyChanged<T>(PropertyKey<T> name, T? beforeValue, T? afterValue, bool triggersEvaluation)
        {
            // Logged before Changed runs, so notices caused by a nested write follow the one that
            // set them off.
            Notices.Add($"{beforeValue} > {afterValue}{(triggersEvaluation ? "" : " while loading")}");
            Changed?.Invoke(name);
        }
    }

    private sealed class Provider : IModifierProvider
    {
        /// <summary>
        /// Reads the event at the moment of the announcement, so a block that subscribes later is
        /// still reached.
        /// </summary>
        public Provider() => Library.OnModifiedPropertyNeedsUpdate += key => OnModifiedPropertyNeedsUpdate?.Invoke(key);

        public event Action<IPropertyKey>? OnModifiedPropertyNeedsUpdate;
        public ModifierLibrary Library { get; } = new();

        public IPropertyKey[] GetModifiedProperties() => Library.GetModifyPropertyKeys();
        public void GetModifiersForProperty(IPropertyKey name, List<ModifierSourceItem> results) =>
            Library.GetModifierItemsForProperty(name, results);
    }
}
