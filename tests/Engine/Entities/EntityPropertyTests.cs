/*
 * Checks where an entity's property values come from: its definition, the definition's behaviours,
 * modifiers and its own writes. Each test sets up the shared kind and behaviours first and spawns
 * afterwards, so the entity starts with that setup. The model identifier is covered as well,
 * through change events and a save.
 */
using Lumo.Engine.Tests.Game;

namespace Lumo.Engine.Tests.Entities;

public class EntityPropertyTests
{
    private readonly TestBehaviour first = new("first");
    private readonly TestBehaviour second = new("second");
    private readonly TestEntity kind;
    private readonly LevelEngine level;

    public EntityPropertyTests()
    {
        kind = new TestEntity("kind", EntityTypes.PLANT, first, second);
        level = new TestGame(kind).CreateLevel();
    }

    [Fact]
    public void What_the_definition_lacks_comes_from_its_first_behaviour_that_has_it()
    {
        // HEAT is on both the definition and a behaviour, and the definition wins with 1. LIGHT is
        // only on the behaviours, so the order given to the constructor decides and 3 beats 4.
        kind.SetProperty(Props.HEAT, 1f);
        first.SetProperty(Props.HEAT, 2f);
        first.SetProperty(Props.LIGHT, 3f);
        second.SetProperty(Props.LIGHT, 4f);
        var entity = level.Spawn(kind, default, null);

        Assert.Equal((1, 3), (entity.GetProperty(Props.HEAT), entity.GetProperty(Props.LIGHT)));
    }

    [Fact]
    public void Behaviours_modify_one_property_by_another()
    {
        first.AddModifier(new FloatModifier(Props.LIGHT, NumberOperator.Add, Props.HEAT, 0));
        var entity = level.Spawn(kind, default, null);
        var changes = new List<string>();
        entity.PostPropertyChanged += (key, before, after) => changes.Add($"{before} > {after}");

        entity.SetProperty(Props.HEAT, 5f);

        Assert.Equal(5, entity.GetProperty(Props.LIGHT));
        // One write raises two events, one for HEAT itself and one for LIGHT, which the modifier
        // derives from it.
        Assert.Equal(["0 > 5", "0 > 5"], changes);
    }

    [Fact]
    public void Writing_what_modifiers_read_allocates_nothing()
    {
        first.AddModifier(new FloatModifier(Props.LIGHT, NumberOperator.Add, Props.HEAT, 0));
        var entity = level.Spawn(kind, default, null);
        var heat = 0f;

        // The value rises within the measured action, so a run never writes what is already there.
        Assert.Equal(0, Allocations.Of(() => entity.SetProperty(Props.HEAT, ++heat)));
        Assert.Equal(heat, entity.GetProperty(Props.LIGHT));
    }

    [Fact]
    public void The_model_can_change_and_is_saved()
    {
        var entity = level.Spawn(kind, default, null);
        var models = new List<NamespaceID>();
        entity.OnChangeModel += models.Add;
        var other = new NamespaceID("test", "other");
        entity.ChangeModel(other);
        entity.ChangeModel(other);
        // Setting the same model again still raises the event; there is no check for an unchanged
        // value.
        Assert.Equal([other, other], models);

        var saved = entity.ToSerializable();
        Assert.Equal(other, Entity.CreateFromSerializable(saved, level)!.ModelID);
        // A record without a model falls back to the definition's identifier.
        saved.modelID = null;
        Assert.Equal(kind.GetID(), Entity.CreateFromSerializable(saved, level)!.ModelID);
    }

    [PropertyRegistryRegion("entity_test")]
    public static class Props
    {
        public static readonly PropertyMeta<float> HEAT = new("heat");
        public static readonly PropertyMeta<float> LIGHT = new("light");
    }
}
