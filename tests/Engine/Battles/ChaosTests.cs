/*
 * Steps a level filled by Chaos.Spawn beside a copy restored from its save, and fails at the first
 * tick after which their serialized states differ. The copy is replaced at ticks 0, 10, 20 and so
 * on, unless a changed hat puts that off, and in between both must run alike on their own.
 * Afterwards the level is emptied, to show that only its grids remain.
 */
namespace Lumo.Engine.Tests.Battles;

public class ChaosTests
{
    private readonly TestGame game = Chaos.CreateGame();

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    [InlineData(4)]
    public void Whatever_entities_do_a_battle_goes_on_from_its_save(int seed)
    {
        var level = game.CreateLevel(seed);
        var copy = level;
        var errors = LogEntries.During(() =>
        {
            for (var tick = 0; tick < 300; tick++)
            {
                if (level.GetEntities().Length < 10)
                {
                    Chaos.Spawn(level);
                    // Until the first restore both names mean one level, which must not get a
                    // second entity here.
                    if (copy != level)
                        Chaos.Spawn(copy);
                }
                if (tick % 10 == 0 && !HasChangedHats(level))
                    copy = game.Restore(SaveFile.Read<SerializableLevel>(SaveFile.Write(level.ToSerializable())));
                level.Update();
                copy.Update();
                if (StateInspector.FindDifference(level.ToSerializable(), copy.ToSerializable()) is { } difference)
                    Assert.Fail($"tick {tick}: {difference}");
            }
        });
        Assert.Empty(errors);
        Assert.DoesNotContain(level.GetEntities(), entity => float.IsNaN(entity.Health));

        // A removal changes the list, so the first entity is asked for anew each time.
        while (level.GetEntities() is [var first, ..])
            first.Remove();
        Assert.All(level.GetChildrenObjects(), left => Assert.IsType<LawnGrid>(left));
    }

    // A contact with a hat that was changed for another resumes with the new one, instead of ending and beginning again.
    private static bool HasChangedHats(LevelEngine level)
    {
        var contacts = new List<EntityCollision>();
        foreach (var entity in level.GetEntities())
            entity.GetCurrentCollisions(contacts);
        // A collider of the same name that is another object means a changed hat; a missing one
        // does not count.
        return contacts.Exists(contact =>
            contact.Other.GetCollider(contact.OtherCollider.Name) is { } current && current != contact.OtherCollider);
    }
}
