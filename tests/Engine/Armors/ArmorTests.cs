/*
 * Tests how armor is equipped, replaced, broken, removed, saved and restored on one enemy. The
 * constructor builds a small game in which the bucket carries the shiny behaviour, whose aura
 * gives the shine buff, while the cone is plain. Shine on the entity therefore shows whether the
 * bucket's aura is at work. Wearer passes the entity's armor hooks on to delegates that a test
 * sets when it wants to watch or to interfere.
 */
using Lumo.Engine.Tests.Buffs;
using Lumo.Engine.Tests.Game;

namespace Lumo.Engine.Tests.Armors;

public class ArmorTests
{
    private static readonly NamespaceID headSlot = new("test", "head");
    private static readonly NamespaceID backSlot = new("test", "back");

    private readonly ScriptedBuff shine = new("shine");
    private readonly ScriptedBuff tough = new("tough");
    private readonly ShinyArmor shiny = new();
    private readonly ArmorDefinition bucket = new Plate("bucket");
    private readonly ArmorDefinition cone = new Plate("cone");
    private readonly Wearer wearer = new();
    private readonly List<string> log = [];
    private readonly TestGame game;
    private readonly LevelEngine level;
    private readonly Entity entity;

    public ArmorTests()
    {
        // No definition exists for this ID, so each test that wears the bucket also shows that an
        // unknown behaviour does not prevent equipping.
        bucket.AddBehaviourID(new NamespaceID("test", "unknown"));
        bucket.AddBehaviourID(shiny.GetID());
        // Doubles the maximum health of the armor that has the buff.
        tough.AddModifier(new ArmorMaxHealthModifier(NumberOperator.Multiply, 2, 0));
        var enemy = new TestEntity("enemy", EntityTypes.ENEMY, wearer);
        game = new TestGame(enemy, bucket, cone, shiny, shine, tough);
        level = game.CreateLevel();
        entity = level.Spawn(enemy, default, null);
        // Can only be set now, since the target is the entity spawned just above.
        shiny.Aura.Targets = _ => [entity];
    }

    /// <summary>
    /// Health keeps its ratio when the old maximum is positive: 30 of 100 becomes 12 of 40. With an
    /// old maximum of zero or less there is no ratio, so health stays and is only cut to the new
    /// maximum: 30 stays 30 under 100 and becomes 20 under 20. Armor and entity follow the same
    /// rule.
    /// </summary>
    [Theory]
    [InlineData(100, 200, 50, 100)]
    [InlineData(100, 40, 100, 40)]
    [InlineData(100, 40, 30, 12)]
    [InlineData(0, 100, 30, 30)]
    [InlineData(0, 20, 30, 20)]
    [InlineData(-10, 20, 30, 20)]
    public void Health_keeps_its_share_of_the_maximum(float before, float after, float health, float expected)
    {
        var armor = entity.EquipArmorTo(headSlot, bucket);
        armor.SetProperty(EngineArmorProps.MAX_HEALTH, before);
        armor.Health = health;
        armor.SetProperty(EngineArmorProps.MAX_HEALTH, after);
        Assert.Equal(expected, armor.Health, 0.0001f);

        entity.SetProperty(EngineEntityProps.MAX_HEALTH, before);
        entity.Health = health;
        entity.SetProperty(EngineEntityProps.MAX_HEALTH, after);
        Assert.Equal(expected, entity.Health, 0.0001f);
    }

    [Fact]
    public void A_new_armor_takes_the_place_of_the_old_one()
    {
        var old = entity.EquipArmorTo(headSlot, bucket.GetID());
        Assert.True(entity.HasBuff(shine));
        // The hooks are set after the bucket is on, so the log holds only the exchange.
        wearer.Equipped = armor => log.Add($"{armor} on");
        wearer.Destroyed = info => log.Add($"{info.Armor} broken by {info.Source?.ToString() ?? "nobody"}");
        wearer.Removed = armor => log.Add($"{armor} off");

        var armor = entity.EquipArmorTo(headSlot, cone);

        // Replacing breaks the old armor with no source, then removes it, and only then reports
        // the new one.
        Assert.Equal(["Armor_test:bucket broken by nobody", "Armor_test:bucket off", "Armor_test:cone on"], log);
        Assert.Equal(armor, entity.GetArmorAtSlot(headSlot));
        Assert.Equal([headSlot], entity.GetActiveArmorSlots());
        Assert.False(entity.HasBuff(shine));
        Assert.False(old.Exists());
        Assert.False(level.HasLevelObjectReference(old));
        Assert.True(level.HasLevelObjectReference(armor));
        // A collider is named after its slot and its constructor, joined by a slash. The old one
        // must be gone, not merely disabled.
        Assert.Null(entity.GetCollider("test:head/bucket"));
        Assert.Equal(["test:head/cone"], entity.GetArmorColliders(headSlot).Select(collider => collider.Name));
    }

    /// <summary>
    /// Destroying and removing are separate steps. After Destroy the armor still fills its slot and
    /// its colliders exist; RemoveArmor clears both. Removing from an empty slot and destroying
    /// armor that is already off must do nothing bad.
    /// </summary>
    [Fact]
    public void A_broken_armor_stays_on_until_somebody_takes_it_off()
    {
        var armor = entity.EquipArmorTo(headSlot, bucket);
        armor.Destroy();
        Assert.True(armor.Exists());

        entity.DeactivateArmorColliders(headSlot);
        Assert.False(entity.GetCollider("test:head/bucket")!.Enabled);

        entity.RemoveArmor(headSlot);
        entity.RemoveArmor(headSlot);
        armor.Destroy();
        Assert.Null(entity.GetArmorAtSlot(headSlot));
        Assert.Empty(entity.GetArmorColliders(headSlot));
    }

    [Fact]
    public void Armor_that_comes_off_while_it_is_put_on_leaves_nothing_behind()
    {
        // Takes the armor off from inside the equip hook, before EquipArmorTo has returned, so the
        // armor it returns is already off. Neither the aura's buff nor the level's reference may
        // outlive that.
        wearer.Equipped = _ => entity.RemoveArmor(headSlot);

        var armor = entity.EquipArmorTo(headSlot, bucket);

        Assert.False(entity.HasBuff(shine));
        Assert.False(level.HasLevelObjectReference(armor));
    }

    [Fact]
    public void An_unknown_armor_is_not_equipped()
    {
        var exception = Assert.Throws<MissingDefinitionException>(() => entity.EquipArmorTo(headSlot, new NamespaceID("test", "unknown")));

        Assert.Equal("Trying to create an armor with missing definition test:unknown", exception.Message);
        Assert.Empty(entity.GetActiveArmorSlots());
    }

    [Fact]
    public void A_restored_armor_goes_on_as_if_nothing_had_been()
    {
        // Finds the target through the effect's own source. The restored level has its own entity
        // but shares this aura definition, so the captured entity from the constructor would be
        // the wrong one there.
        shiny.Aura.Targets = effect => [effect.Source.GetEntity()!];
        var armor = entity.EquipArmorTo(headSlot, bucket);
        entity.EquipArmorTo(backSlot, cone);
        armor.AddBuff(tough);
        armor.Health = 70;

        var restored = game.Restore(level.ToSerializable());
        for (var tick = 0; tick < 3; tick++)
        {
            // The first comparison tests loading alone, the next two also test one and two updates
            // after it.
            Assert.Null(StateInspector.FindDifference(level.ToSerializable(), restored.ToSerializable()));
            level.Update();
            restored.Update();
        }
        var back = restored.FindEntityByID(entity.ID)!.GetArmorAtSlot(headSlot)!;
        // The plate's 100 doubled by tough makes 200, and the 70 health comes back as saved.
        Assert.Equal((70, 200), (back.Health, back.GetMaxHealth()));
    }

    /// <summary>
    /// An unknown definition only costs the entity that armor, while a missing slot or a malformed
    /// key stops loading with an exception. The key "head" is malformed because it lacks the
    /// namespace that "test:head" has.
    /// </summary>
    [Fact]
    public void Saved_armor_needs_a_slot_and_a_known_definition()
    {
        entity.EquipArmorTo(headSlot, bucket);
        var saved = entity.ToSerializable();
        var armor = saved.armors![headSlot.ToString()];

        armor.definitionID = new NamespaceID("test", "unknown");
        Assert.Empty(Entity.CreateFromSerializable(saved, level)!.GetActiveArmorSlots());

        armor.definitionID = bucket.GetID();
        armor.slot = null;
        var missing = Assert.Throws<MissingSerializeDataException>(() => Entity.CreateFromSerializable(saved, level));
        Assert.Equal("Missing serialization property SerializableArmor.slot.", missing.Message);

        armor.slot = headSlot;
        saved.armors = new() { ["head"] = armor };
        Assert.Throws<FormatException>(() => Entity.CreateFromSerializable(saved, level));
    }

    /// <summary>
    /// Uses its name for its collider too, which is why the tests look for "test:head/bucket".
    /// </summary>
    private sealed class Plate : ArmorDefinition
    {
        public Plate(string name) : base("test", name, [new ColliderConstructor(name, null, Vector3.One, default, default)]) =>
            SetProperty(EngineArmorProps.MAX_HEALTH, 100f);
    }

    private sealed class ShinyArmor : ArmorBehaviourDefinition
    {
        /// <summary>
        /// The property initializer of Aura runs before the constructor body, so the aura exists
        /// when it is added.
        /// </summary>
        public ShinyArmor() : base("test", "shiny") => AddAura(Aura);

        public ScriptedAura Aura { get; } = new("shine");
    }

    /// <summary>
    /// A delegate left null means that the hook does nothing.
    /// </summary>
    private sealed class Wearer() : EntityBehaviourDefinition("test", "wearer")
    {
        public Action<Armor>? Equipped { get; set; }
        public Action<ArmorDestroyInfo>? Destroyed { get; set; }
        public Action<Armor>? Removed { get; set; }

        public override void PostEquipArmor(Entity entity, NamespaceID slot, Armor armor) => Equipped?.Invoke(armor);
        public override void PostDestroyArmor(Entity entity, NamespaceID slot, Armor armor, ArmorDestroyInfo result) =>
            Destroyed?.Invoke(result);
        public override void PostRemoveArmor(Entity entity, NamespaceID slot, Armor armor) => Removed?.Invoke(armor);
    }
}
