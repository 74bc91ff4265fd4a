using Lumo.Logic.Options;
using Lumo.Platform.Rendering;
using Lumo.Platform.Scenes;
using Lumo.View.Areas;

namespace Lumo.Application.Tests;

[Collection(nameof(RunningGame))]
public class AreaTests(RunningGame game)
{
    [Fact]
    public void A_pool_is_filled_with_what_the_player_can_bear_whenever_it_comes_into_sight()
    {
        var before = Global.Options.HasBloodAndGore();
        game.Session.Do(() =>
        {
            var pool = new SceneObject("pool") { Active = false };
            var water = pool.Add(new SpriteRenderer());
            pool.Add(new PoolColorSetter { poolRenderer = water, normalColor = Color.Red, censoredColor = Color.Green });
            game.Session.Main.Object.Tree!.AddRoot(pool);
            Assert.Equal(Color.Red, Look(true));
            Assert.Equal(Color.Green, Look(false));
            Global.Options.SetBloodAndGore(before);
            pool.Destroy();

            Color Look(bool bears)
            {
                Global.Options.SetBloodAndGore(bears);
                pool.Active = false;
                pool.Active = true;
                return water.Color;
            }
        });
    }
}
