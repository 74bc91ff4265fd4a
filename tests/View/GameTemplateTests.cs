using Lumo.Platform.Scenes;
using Lumo.View.Show;

namespace Lumo.View.Tests;

[Collection(nameof(GameContent))]
public sealed class GameTemplateTests(GameContent content)
{
    [Fact]
    public void EveryTemplateOfTheGameReadsWithoutMistakes() => Assert.Equal([], content.Library.Check().Select(m => m.ToString()));

    [Fact]
    public void TheBattlePlaysItself()
    {
        var errors = new List<string>();
        Log.Written += Note;
        var tree = new SceneTree();
        var battle = tree.AddRoot(content.Library.Templates.Create("scenes/battle"));
        var fallen = 0;
        for (var i = 0; i < 60 * 60; i++)
        {
            tree.Update(1 / 60f);
            fallen += battle.GetAllInChildren<Walker>().Count(w => !w.IsUp);
        }
        Log.Written -= Note;
        Assert.Equal([], errors);
        Assert.True(fallen > 0);

        void Note(LogType type, string message, Exception? exception)
        {
            if (type != LogType.Information)
                errors.Add(message);
        }
    }
}

[CollectionDefinition(nameof(GameContent))]
public sealed class GameContentCollection : ICollectionFixture<GameContent>;
