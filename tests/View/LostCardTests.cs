/*
 * Draws two templates offscreen, takes the OpenGL context away, renews the device and expects the
 * very same pixels. The tree isn't updated between the pictures, so a difference can't come from
 * animation.
 */
using Lumo.Platform.Graphics;
using Lumo.Platform.Rendering;
using Lumo.Platform.Scenes;
using static SDL.SDL3;

namespace Lumo.View.Tests;

/// <summary>Players go on where they were when the graphics card fails for a moment.</summary>
[Collection(nameof(GameContent))]
public sealed class LostCardTests
{
    [Fact]
    public unsafe void FiguresAtNightAndAPageLookTheSameAfterwards()
    {
        using var content = new GameContent();
        using var context = SdlGraphicsContext.CreateOffscreen(640, 360);
        using var device = new GraphicsDevice(context);
        using var renderer = new SceneRenderer(device);
        content.Art.Upload(device);
        Camera.ScreenSize = device.Size;
        ShaderValues.Global.SetColor("_LightGlobal", new(0.5f, 0.5f, 0.8f));
        foreach (var template in new[] { "scenes/cast", "pages/widgets" })
        {
            var tree = new SceneTree();
            tree.AddRoot(content.Library.Templates.Create(template));
            // Four seconds of scene time, so that movement and particles are under way in the
            // picture.
            for (var i = 0; i < 240; i++)
                tree.Update(1 / 60f);
            var before = Draw();

            // OpenGL does nothing from here on, as on a card that was reset.
            SDL_GL_MakeCurrent(null, null);
            // Proves that the context is really gone; otherwise the equal pictures below would say
            // nothing about the renewal.
            Assert.All(Draw().Pixels, value => Assert.Equal(0, value));
            Assert.False(device.Present());
            Assert.True(device.TryRenew());

            Assert.Equal(before.Pixels, Draw().Pixels);

            Picture Draw()
            {
                renderer.Draw(tree.Roots);
                return device.Read();
            }
        }
        // Global shader values outlive this test, so the light is set back to white for whatever
        // draws next.
        ShaderValues.Global.SetColor("_LightGlobal", Color.White);
    }
}
