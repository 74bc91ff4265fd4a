using Lumo.Platform.Fonts;
using Lumo.Platform.Graphics;
using Lumo.Platform.Tests.Graphics;

namespace Lumo.Platform.Tests.Fonts;

public class GlyphTests
{
    public GlyphTests() => GameFonts.Need();

    [Fact]
    public void Latin_and_Chinese_share_one_line()
    {
        using var font = SystemFonts.LoadTitle();
        var run = new GlyphRun(font, "第 2 波 · Wave 2 龘", 30);
        Assert.All(run.Glyphs, g => Assert.NotEqual(0, g.Glyph.Number));
        // The rare character comes from the second face.
        Assert.Equal([0, 1], run.Glyphs.Select(g => (int)g.Glyph.Face).Distinct().Order());
        Assert.InRange(run.Width, 180, 290);
        Assert.Equal(0, font.Find(0xE123).Number);
    }

    [Fact]
    public void Fonts_of_the_system_stand_in_for_files_that_are_not_there()
    {
        using var font = new Font("title", "/nowhere/else.ttf");
        Assert.All("A中", c => Assert.NotEqual(0, font.Find(c).Number));
    }

    [Theory]
    [InlineData(1f)]
    [InlineData(1.5f)]
    public void Widths_hold_what_is_drawn(float density)
    {
        using var font = SystemFonts.LoadBody();
        var run = new GlyphRun(font, "HHH中", 20);
        var picture = Draw(run, density, 0);
        var columns = Columns(picture);
        Assert.InRange(columns.First / density, 10, 13);
        Assert.InRange(columns.Last / density, run.Width + 6, run.Width + 10);
    }

    [Fact]
    public void Outline_and_bold_reach_further()
    {
        using var font = SystemFonts.LoadBody();
        var plain = Ink(Draw(new(font, "I", 24), 1, 0));
        var bold = Ink(Draw(new(font, "I", 24, bold: true), 1, 0));
        var outline = Ink(Draw(new(font, "I", 24), 1, 2));
        Assert.True(plain < bold && bold < outline, $"{plain} {bold} {outline}");
        Assert.InRange(outline - plain, 60, 120);
    }

    [Fact]
    public void Pages_that_are_full_start_again()
    {
        using var font = SystemFonts.LoadBody();
        var (first, last) = Screen.Run(device =>
        {
            using var pages = new GlyphPages(device);
            using var batch = new SpriteBatch(device);
            using var target = device.CreateTarget(160, 120);
            device.Target = target;
            Picture? first = null;
            // 700 characters of 100 pixels take more than all pages.
            for (var c = '一'; c < '一' + 700; c++)
            {
                device.Clear(Color.Black);
                batch.Begin(Screen.Pixels(160, 120));
                pages.Draw(batch, new(font, c == '一' + 699 ? "中" : c.ToString(), 100), Matrix3x2.CreateTranslation(20, 20), SpriteStyle.Plain, 1);
                batch.Flush();
                first ??= target.Read();
            }
            Assert.InRange(pages.Count, 1, 500);
            return (first, target.Read());
        });
        Assert.Equal(Ink(Draw(new(font, "一", 100), 1, 0, 160)), Ink(first!), 5.0);
        Assert.Equal(Ink(Draw(new(font, "中", 100), 1, 0, 160)), Ink(last), 5.0);
    }

    [Fact]
    public void Nothing_of_former_characters_shows_on_pages_that_start_again()
    {
        using var font = SystemFonts.LoadBody();
        var (fresh, again) = Screen.Run(device =>
        {
            using var pages = new GlyphPages(device);
            using var batch = new SpriteBatch(device);
            using var target = device.CreateTarget(200, 160);
            device.Target = target;
            var fresh = Show("永");
            for (var c = '一'; c < '一' + 700; c++)
                Show(c.ToString());
            return (fresh, Show("永"));

            // Tilted, so that the edges of the character's place are looked at too.
            Picture Show(string character)
            {
                device.Clear(Color.Black);
                batch.Begin(Screen.Pixels(200, 160));
                pages.Draw(batch, new(font, character, 100), Matrix3x2.CreateRotation(0.1f) * Matrix3x2.CreateTranslation(50, 30), SpriteStyle.Plain, 1);
                batch.Flush();
                return target.Read();
            }
        });
        // It lies elsewhere on its page now, which rounds a little differently.
        Assert.All(fresh.Pixels.Zip(again.Pixels), static pixel => Assert.InRange(pixel.First - pixel.Second, -2, 2));
    }

    // Windows of odd sizes see the scene from between its pixels; some levels turn it upside down.
    [Theory]
    [InlineData(0.5f, 0)]
    [InlineData(0.3f, 180)]
    public void Characters_keep_to_whole_pixels_of_the_screen(float shift, float turn)
    {
        using var font = SystemFonts.LoadBody();
        var camera = Matrix3x2.CreateRotation(turn * MathF.PI / 180) * Matrix3x2.CreateTranslation(shift, shift);
        Matrix3x2.Invert(camera, out var view);
        var seen = Screen.Draw(120, 90, (device, batch) =>
        {
            using var pages = new GlyphPages(device);
            batch.Begin(view * Screen.Pixels(120, 90));
            pages.Draw(batch, new(font, "H中", 20), Matrix3x2.CreateTranslation(10, 10) * camera, SpriteStyle.Plain, 1);
            batch.Flush();
        });
        Assert.Equal(Draw(new(font, "H中", 20), 1, 0).Pixels, seen.Pixels);
    }

    private static Picture Draw(GlyphRun run, float density, float outline, int width = 120) =>
        Screen.Draw((int)(width * density), (int)(width * 0.75f * density), (device, batch) =>
        {
            using var pages = new GlyphPages(device);
            batch.Begin(Matrix3x2.CreateScale(density) * Screen.Pixels((int)(width * density), (int)(width * 0.75f * density)));
            pages.Draw(batch, run, Matrix3x2.CreateTranslation(width > 120 ? 20 : 10, width > 120 ? 20 : 10), SpriteStyle.Plain, density, outline);
            batch.Flush();
        });

    private static int Ink(Picture picture) => picture.Pixels.Where((_, i) => i % 4 == 0).Sum(p => p) / 255;

    private static (int First, int Last) Columns(Picture picture)
    {
        var lit = Enumerable.Range(0, picture.Width)
            .Where(x => Enumerable.Range(0, picture.Height).Any(y => picture.Pixels[(y * picture.Width + x) * 4] > 100)).ToList();
        return (lit[0], lit[^1]);
    }
}
