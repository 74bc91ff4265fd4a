/*
 * Shows how entity references behave once their entity changes or goes: EntityID looks up an
 * entity and keeps the result, while EntitySourceReference keeps a copy of the facts about a
 * source and its parents.
 */
namespace Lumo.Engine.Tests.Entities;

public class EntityReferenceTests
{
    private readonly LevelEngine level = new TestGame(new TestEntity("plant", EntityTypes.PLANT)).CreateLevel();

    [Fact]
    public void An_identifier_remembers_what_it_found()
    {
        var early = new EntityID(1);
        Assert.Null(early.GetEntity(level));
        var entity = level.Spawn("plant");
        // The failed lookup is kept too, so this identifier stays empty although entity 1 now
        // exists.
        Assert.Null(early.GetEntity(level));

        var late = new EntityID(entity.ID);
        Assert.Equal(early, late);
        entity.Remove();
        // This is the first lookup by late, and it finds the removed entity because no update has
        // run since.
        Assert.Same(entity, late.GetEntity(level));
        Assert.False(late.Exists(level));
    }

    [Fact]
    public void A_source_keeps_the_whole_chain_as_it_was()
    {
        var first = level.Spawn("plant");
        first.SetFaction(1);
        var second = level.Spawn("plant", first);
        var source = new EntitySourceReference(second);
        first.SetFaction(0);
        first.Remove();
        second.Remove();
        level.Update();

        var copy = source.Clone();
        Assert.Equal(source, copy);
        Assert.NotSame(source.Parent, copy.Parent);
        // The faction is still 1, captured before it was set to 0.
        Assert.Equal((first.ID, 1, first.Definition.GetID()), (copy.Parent!.ID, copy.Parent.Faction, copy.Parent.DefinitionID));
        Assert.Null(copy.Parent.Parent);
        Assert.Null(copy.GetTarget(level));
        Assert.Equal(first.ID, source.ToSerializable().ToDeserialized(level).Parent?.ID);
    }
}
