namespace Lumo.View.Tests;

[Collection(nameof(GameContent))]
public sealed class GameTemplateTests(GameContent content)
{
    [Fact]
    public void EveryTemplateOfTheGameReadsWithoutMistakes() => Assert.Equal([], content.Library.Check().Select(m => m.ToString()));
}

[CollectionDefinition(nameof(GameContent))]
public sealed class GameContentCollection : ICollectionFixture<GameContent>;
