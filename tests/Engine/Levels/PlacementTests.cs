namespace Lumo.Engine.Tests.Levels;

public class PlacementTests
{
    private readonly TestEntity entity = new("plant", EntityTypes.PLANT);
    private readonly PlaceParams param = new();

    [Theory]
    [InlineData("", null, null)]
    [InlineData("far,wet", "far", null)]
    [InlineData("far,ok,ok", null, "1")]
    [InlineData("far,?,ok", null, "1")]
    public void The_first_method_that_allows_it_places(string answers, string? error, string? placedBy)
    {
        var placement = new Placement(null);
        var methods = answers.Split(',', StringSplitOptions.RemoveEmptyEntries).Select((answer, i) => new Method(answer, i)).ToArray();
        foreach (var method in methods)
            placement.AddMethod(method);

        Assert.Equal(error, placement.GetPlaceError(null!, entity)?.Path);
        var output = placement.PlaceEntity(null!, entity, param);
        Assert.Equal(placedBy is null, output.IsInvalid());
        Assert.Equal(placedBy, methods.SingleOrDefault(method => method.Placed)?.Index.ToString());
    }

    [Theory]
    [InlineData(null, true)]
    [InlineData("?", true)]
    [InlineData("wet", false)]
    public void An_invalid_reason_is_none(string? reason, bool allowed) =>
        Assert.Equal(allowed, new Placement(reason).ValidateSpawn(null!, entity));

    private static NamespaceID? Reason(string? name) => name is null or "ok" ? null : new NamespaceID("test", name);

    private sealed class Placement(string? reason) : PlacementDefinition("test", "placement", new Condition(reason));

    private sealed class Condition(string? reason) : SpawnCondition
    {
        public override NamespaceID? GetSpawnError(PlacementDefinition placement, LawnGrid grid, EntityDefinition entity) => Reason(reason);
    }

    private sealed class Method(string answer, int index) : PlaceMethod
    {
        public int Index => index;
        public bool Placed { get; private set; }

        public override NamespaceID? GetPlaceError(PlacementDefinition placement, LawnGrid grid, EntityDefinition entity) => Reason(answer);

        public override PlaceOutput PlaceEntity(PlacementDefinition placement, LawnGrid grid, EntityDefinition entity, PlaceParams param)
        {
            Placed = true;
            return new PlaceOutput(null, entity);
        }
    }
}
