using Lumo.Platform.Graphics;
using Lumo.Platform.Rendering;
using Lumo.Platform.Scenes;

namespace Lumo.Platform.Tests.Rendering;

public class SpriteRendererTests
{
    [Fact]
    public void A_sheet_shows_one_of_its_pictures_until_a_single_one_replaces_it()
    {
        Sprite[] moods = [.. new[] { "calm", "angry" }.Select(name => new Sprite(name, null, new(0, 0, 1, 1), Vector2.Zero))];
        var figure = new SceneObject("figure");
        var renderer = figure.Add(new SpriteRenderer { Sheet = moods, Frame = 7 });
        Assert.Equal((moods[1], moods[1]), (renderer.Sprite, figure.Copy().Get<SpriteRenderer>()!.Sprite));
        renderer.Sprite = moods[0];
        renderer.Frame = 1;
        Assert.Same(moods[0], renderer.Sprite);
    }
}
