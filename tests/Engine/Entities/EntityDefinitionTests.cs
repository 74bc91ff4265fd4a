/*
 * Checks how an entity definition works with its behaviours. It starts with their IDs alone;
 * creating a game resolves these to objects, and only then do counts, hooks and changes of the
 * model take effect.
 */
namespace Lumo.Engine.Tests.Entities;

public class EntityDefinitionTests
{
    [Fact]
    public void Behaviours_are_known_once_cached()
    {
        TestBehaviour first = new("first"), second = new("second");
        var definition = new TestEntity("plant", EntityTypes.PLANT, first, second);
        // An ID that no behaviour answers to: it stays listed but is left out of the count.
        definition.AddBehaviourID(new NamespaceID("test", "missing"));
        Assert.Equal(0, definition.GetBehaviourCount());

        _ = new TestGame(definition).CreateLevel();
        Assert.Equal(2, definition.GetBehaviourCount());
        // Both have the same class, so the first one is returned.
        Assert.Same(first, definition.GetBehaviour<TestBehaviour>());
        Assert.True(definition.HasBehaviourID(new NamespaceID("test", "missing")));
        Assert.False(definition.HasBehaviour(new NamespaceID("test", "missing")));
    }

    [Fact]
    public void A_break_stops_the_next_behaviours_but_for_a_death()
    {
        var asked = new List<string>();
        var behaviours = new[] { "first", "second" }.Select(name => new TestBehaviour(name)
        {
            PreCollisionAction = (_, result) => Note(name + " collision", result),
            PreDeathAction = (_, result) => Note(name + " death", result),
        }).ToArray();
        var level = new TestGame(new TestEntity("plant", EntityTypes.PLANT, behaviours)).CreateLevel();
        var entity = level.Spawn("plant");

        // The hooks ignore the contact, so null will do here.
        entity.PreCollision(null!);
        entity.PreDeath(new DeathInfo(entity, null, null, null));
        // The break keeps the second behaviour from the collision, but each one is asked about a
        // death.
        Assert.Equal(["first collision", "first death", "second death"], asked);

        void Note(string text, CallbackResult result)
        {
            asked.Add(text);
            result.Break();
        }
    }

    [Fact]
    public void The_model_is_named_by_the_data_else_after_the_entity_and_behaviours_change_it()
    {
        var definition = new TestEntity("plant", EntityTypes.PLANT, new Night());
        // Asked before the game exists, so the name comes from the entity and Night has no say
        // yet.
        Assert.Equal("test:entity.plant", definition.GetModelID().ToString());
        definition.SetProperty(EngineEntityProps.MODEL_ID, new NamespaceID("test", "rose"));
        _ = new TestGame(definition).CreateLevel();
        Assert.Equal("test:rose_night", definition.GetModelID().ToString());
    }

    private sealed class Night() : EntityBehaviourDefinition("test", "night")
    {
        /// <summary>
        /// Builds on the name it is given, so it works with a model from the data as well as with
        /// the default.
        /// </summary>
        public override NamespaceID GetModelID(NamespaceID origin) => new(origin.SpaceName, origin.Path + "_night");
    }
}
