/*
 * Compares two levels built by the same steps, so that whatever StateInspector reports comes from
 * the changes a test makes. A test edits one or both levels through their entities, then
 * serializes them and checks the exact path and text of the report.
 */
using Lumo.Engine.Tests.Game;

namespace Lumo.Engine.Tests;

[PropertyRegistryRegion("inspected")]
public class StateInspectorTests
{
    private static readonly PropertyMeta<object> anythingKey = new("anything");

    private readonly LevelEngine _level = CreateLevel();
    private readonly LevelEngine _same = CreateLevel();

    /// <summary>
    /// Serializes both levels anew at each read, so it must be read after the edits.
    /// </summary>
    private string? Difference => StateInspector.FindDifference(_level.ToSerializable(), _same.ToSerializable());

    private static LevelEngine CreateLevel()
    {
        var level = new TestGame(new TestEntity("imp", EntityTypes.ENEMY)).CreateLevel();
        // X grows by one per entity, so the second, at index 1 with id 2, stands at 301.
        for (var i = 0; i < 3; i++)
            level.Spawn(new NamespaceID("test", "imp"), new Vector3(300 + i, 0, 100), null);
        return level;
    }

    [Fact]
    public void Equal_states_have_one_hash()
    {
        Assert.Null(Difference);
        Assert.Equal(StateInspector.Hash(_level.ToSerializable()), StateInspector.Hash(_same.ToSerializable()));
        Assert.Contains("entities[1](id 2).position.X = 301f", StateInspector.List(_level.ToSerializable()));
    }

    [Fact]
    public void The_first_field_that_differs_is_named()
    {
        // Entity 3 differs too, but the report stops at the earlier entity.
        _same.FindEntityByID(2)!.Health = 99.5f;
        _same.FindEntityByID(3)!.Health = 1;
        Assert.Equal("entities[1](id 2).health: 100f, now 99.5f", Difference);
    }

    [Fact]
    public void A_value_of_another_type_differs()
    {
        // The numbers are equal, so only the types int and float can make the difference.
        _level.FindEntityByID(1)!.SetProperty(anythingKey, 3);
        _same.FindEntityByID(1)!.SetProperty(anythingKey, 3f);
        Assert.EndsWith("[test:inspected/anything]: 3, now 3f", Difference);
    }

    [Fact]
    public void What_only_one_has_is_named()
    {
        _same.FindEntityByID(1)!.SetProperty(anythingKey, "x");
        // The fourth entity exists on one side only, so both its fields and the list's count are
        // reported.
        _level.Spawn(new NamespaceID("test", "imp"), new Vector3(), null);
        var differences = StateInspector.FindDifferences(_level.ToSerializable(), _same.ToSerializable()).ToArray();
        Assert.Contains("entities[3](id 4).id: 4L, now missing", differences);
        Assert.Contains("entities.Count: 4, now 3", differences);
        Assert.Contains(differences, line => line.EndsWith("[test:inspected/anything]: missing, now \"x\""));
    }
}
