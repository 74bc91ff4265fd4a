namespace Lumo.Application.Tests;

/// <summary>All tests play in the same game, one after the other.</summary>
[CollectionDefinition(nameof(RunningGame))]
public class GameCollection : ICollectionFixture<RunningGame>;
