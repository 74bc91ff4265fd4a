/*
 * Saves a level, restores it through the same TestGame and compares the entities, first with an
 * intact record and then with a damaged one. A last test fixes the JSON form of the two reference
 * types, which goes through the MongoDB serializer. The level is created in the constructor
 * because a field initializer cannot use the game field.
 */
using MongoDB.Bson;
using MongoDB.Bson.Serialization;

namespace Lumo.Engine.Tests.Entities;

public class EntitySavingTests
{
    [EntityPropertyRegistry("saving")]
    private static readonly PropertyMeta<EntityID> friendKey = new("friend");
    private static readonly TestBuff strong = new("strong", new MaxHealthModifier(NumberOperator.Multiply, 3, 0));

    private readonly TestGame game = new(new TestEntity("plant", EntityTypes.PLANT), strong);
    private readonly LevelEngine level;

    public EntitySavingTests() => level = game.CreateLevel();

    [Fact]
    public void A_restored_entity_is_as_it_was()
    {
        var (entity, parent, gone) = (level.Spawn("plant"), level.Spawn("plant"), level.Spawn("plant"));
        entity.AddBuff(strong);
        // 250 lies above the plain maximum of 100 and fits only with the buff, which makes it 100
        // * 3 = 300.
        entity.Health = 250;
        entity.SetParent(parent);
        entity.Target = gone;
        entity.SetProperty(friendKey, new EntityID(parent));
        entity.AddTakenConveyorSeed(new NamespaceID("test", "rose"));
        entity.Velocity = new Vector3(1, 0, 0);
        entity.Die(gone);
        level.Update(3);
        // Removed after the last update, the entity is still in the save, so the references to it
        // come back as one removed entity rather than as null.
        gone.Remove();

        var restored = game.Restore(level.ToSerializable());
        var copy = restored.FindEntityByID(entity.ID)!;
        Assert.Equal((250, 300, 3, true), (copy.Health, copy.GetMaxHealth(), copy.GetEntityTime(), copy.IsDead));
        Assert.Equal((entity.Position, entity.PreviousPosition, entity.Velocity), (copy.Position, copy.PreviousPosition, copy.Velocity));
        // The save was made before these draws, so both sides continue from the same state. The
        // same draw must be made on each side.
        Assert.Equal((entity.RNG.Next(), entity.DropRNG.Next()), (copy.RNG.Next(), copy.DropRNG.Next()));
        Assert.Same(copy, copy.Parent!.GetChildren().Single());
        Assert.Same(copy.Parent, copy.GetProperty(friendKey)!.GetEntity(restored));
        Assert.Equal((gone.ID, true), (copy.Target!.ID, copy.Target.Removed));
        Assert.Same(copy.Target, copy.GetLethalDeathInfo()!.Source.GetEntity(restored));
        // Removing the entity hands its taken seed to the conveyor's discard pile, which shows
        // that the seed was restored.
        copy.Remove();
        Assert.Equal(1, restored.GetSeedCountInConveyorDiscardPile(new NamespaceID("test", "rose")));
    }

    [Fact]
    public void What_is_missing_in_a_record_costs_no_more_than_itself()
    {
        var (first, second, third) = (level.Spawn("plant"), level.Spawn("plant"), level.Spawn("plant"));
        first.Die(second);
        var saved = level.ToSerializable();
        // No entity has the identifier 99, so the death info is dropped while the entity stays
        // dead.
        saved.entities![0].lethalDeathInfo!.entityID = 99;
        saved.entities[0].rng = saved.entities[0].dropRng = null;
        // An unknown definition costs the second entity only; the first and third are restored.
        saved.entities[1].definitionID = new NamespaceID("test", "weed");

        var restored = game.Restore(saved);
        Assert.Equal([first.ID, third.ID], restored.GetEntities().Select(entity => entity.ID));
        var copy = restored.FindEntityByID(first.ID)!;
        Assert.Equal((true, null), (copy.IsDead, copy.GetLethalDeathInfo()));
        // Without saved state both generators start alike, so their first draws are equal.
        Assert.Equal(copy.RNG.Next(), copy.DropRNG.Next());

        // This key has no namespace. Unlike the losses above, it makes the whole restore throw.
        saved.entities[0].takenConveyorSeeds = new() { ["rose"] = 1 };
        Assert.Throws<FormatException>(() => game.Restore(saved));
    }

    [Fact]
    public void References_are_saved_by_their_values()
    {
        // The inner spawn runs first, so the parent gets identifier 1 and the child 2.
        var child = level.Spawn("plant", level.Spawn("plant"));
        var text = new EntitySourceReference(child).ToJson();
        Assert.Equal(
            """{ "definitionID" : "test:plant", "parent" : """
            + """{ "_t" : "EntitySourceReference", "definitionID" : "test:plant", "parent" : null, "faction" : 0, "_id" : 1 }, "faction" : 0, "_id" : 2 }""",
            text);
        var source = BsonSerializer.Deserialize<EntitySourceReference>(text);
        Assert.Equal((2, 1), (source.ID, source.Parent?.ID));

        Assert.Equal("""{ "id" : 2 }""", new EntityID(child).ToJson());
        Assert.Same(child, BsonSerializer.Deserialize<EntityID>(new EntityID(child).ToJson()).GetEntity(level));
    }
}
