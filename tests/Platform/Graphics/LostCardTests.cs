using Lumo.Platform.Art;
using Lumo.Platform.Fonts;
using Lumo.Platform.Graphics;
using static SDL.SDL3;

namespace Lumo.Platform.Tests.Graphics;

public unsafe class LostCardTests
{
    [Fact]
    public void A_frame_looks_the_same_after_the_card_was_lost()
    {
        using var font = SystemFonts.LoadBody();
        Screen.Run(device =>
        {
            using var scene = new Everything(device, font);
            var before = scene.Draw();
            Assert.True(before.Pixels.Distinct().Count() > 20);
            Assert.True(device.Present());

            // From here on OpenGL does nothing and answers nothing, as on a card that was reset.
            SDL_GL_MakeCurrent(null, null);
            using var late = new Everything(device, font);
            Assert.All(late.Draw().Pixels, value => Assert.Equal(0, value));
            Assert.False(device.Present());
            Assert.Single(LogLines.About("graphics card", () => Assert.True(device.TryRenew())));

            Assert.Equal(before.Pixels, scene.Draw().Pixels);
            Assert.Equal(before.Pixels, late.Draw().Pixels);
            return true;
        });
    }

    /// <summary>One of each thing that lies on the card, seen in one picture.</summary>
    private sealed class Everything : IDisposable
    {
        private readonly GraphicsDevice device;
        private readonly string folder = Directory.CreateTempSubdirectory("lumo-art").FullName;
        private readonly ArtLibrary art;
        private readonly Texture texture;
        private readonly RenderTarget target, inner;
        private readonly SpriteBatch batch;
        private readonly GlyphPages glyphs;
        private readonly Font font;

        public Everything(GraphicsDevice device, Font font)
        {
            this.device = device;
            this.font = font;
            File.WriteAllText(Path.Combine(folder, "style.xml"), """<style><colour name="red" base="#FF8000" /></style>""");
            File.WriteAllText(Path.Combine(folder, "spot.svg"),
                """<svg xmlns="http://www.w3.org/2000/svg"><circle class="fill red" cx="10" cy="10" r="8" /></svg>""");
            art = ArtLibrary.Load(new(folder), 1, null);
            art.Upload(device);
            texture = device.CreateTexture(new Picture(1, 2, [255, 0, 0, 255, 0, 0, 255, 255]));
            target = device.CreateTarget(120, 40);
            inner = device.CreateTarget(8, 8);
            batch = new(device);
            glyphs = new(device);
        }

        public Picture Draw()
        {
            device.Target = inner;
            device.Clear(Color.Green);
            device.Target = target;
            device.Clear(Color.Black);
            batch.Begin(Screen.Pixels(120, 40));
            batch.Draw(art.Get("spot"), Matrix3x2.CreateTranslation(20, 20), SpriteStyle.Plain, new(-10, -10, 20, 20));
            batch.Draw(new("own", texture, new(0, 0, 1, 2), Vector2.Zero), Matrix3x2.Identity, new() { Tint = Color.White, Grey = 0.5f }, new(40, 10, 10, 20));
            batch.Draw(new("inner", inner.Texture, new(0, 0, 8, 8), Vector2.Zero), Matrix3x2.Identity, SpriteStyle.Plain, new(60, 10, 10, 20));
            batch.Draw(batch.White, Matrix3x2.Identity, SpriteStyle.Plain, new(75, 10, 2, 20));
            glyphs.Draw(batch, new(font, "月", 24), Matrix3x2.CreateTranslation(85, 10), SpriteStyle.Plain, 1);
            batch.Flush();
            device.Target = null;
            return target.Read();
        }

        public void Dispose()
        {
            foreach (var thing in (IDisposable[])[glyphs, batch, inner, target, texture, art])
                thing.Dispose();
            Directory.Delete(folder, true);
        }
    }
}
