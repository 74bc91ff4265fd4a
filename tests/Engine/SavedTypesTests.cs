/*
 * Checks that SavedTypes.Find resolves a nested array name and returns null for a million bracket
 * pairs.
 */
namespace Lumo.Engine.Tests;

public class SavedTypesTests
{
    [Fact]
    public void Lists_are_found_by_name_and_endless_ones_are_not()
    {
        Assert.Equal(typeof(Vector3[][]), SavedTypes.Find("Vector3[][]"));
        Assert.Null(SavedTypes.Find("Vector3" + string.Concat(Enumerable.Repeat("[]", 1_000_000))));
    }
}
