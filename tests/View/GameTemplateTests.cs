/*
 * Expects the shared content library to report no mistakes, comparing them as text so that a
 * failure prints them.
 */
namespace Lumo.View.Tests;

[Collection(nameof(GameContent))]
public sealed class GameTemplateTests(GameContent content)
{
    [Fact]
    public void Every_template_of_the_game_reads_without_mistakes() => Assert.Equal([], content.Library.Check().Select(m => m.ToString()));
}

[CollectionDefinition(nameof(GameContent))]
public sealed class GameContentCollection : ICollectionFixture<GameContent>;
