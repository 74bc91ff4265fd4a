/*
 * Draws sprites, lines and lit pictures into small off-screen surfaces and compares single pixels,
 * or the share of coloured ones, with values worked out by hand. Screen.Draw hands a device and a
 * batch to a callback and returns the finished picture. Scene coordinates have y pointing up while
 * picture rows count from the top, so scene y 226 on a surface 256 high is read at row 30. The
 * gradient tests need no surface and call Gradient directly.
 */
using Lumo.Platform.Graphics;

namespace Lumo.Platform.Tests.Graphics;

public class SpriteDrawingTests
{
    /// <summary>
    /// The words in the last column name probe points that must be white. Row by row the share of
    /// filled pixels must also equal the amount within 0.02, which is 32 of 1600 pixels, so a fill
    /// that reaches the probes but spreads too far still fails.
    /// </summary>
    [Theory]
    [InlineData(FillMode.FromLeft, 0.25f, "left")]
    [InlineData(FillMode.FromRight, 0.25f, "right")]
    [InlineData(FillMode.FromBottom, 0.25f, "low")]
    [InlineData(FillMode.FromTop, 0.25f, "high")]
    [InlineData(FillMode.Radial, 0.25f, "high right")]
    [InlineData(FillMode.Radial, 0.6f, "right")]
    [InlineData(FillMode.FromTop, 0f, "none")]
    [InlineData(FillMode.Radial, 1f, "left right low high")]
    public void Pictures_fill_up(FillMode mode, float amount, string where)
    {
        var picture = Screen.Draw(40, 40, (device, batch) =>
            batch.DrawFilled(device.White, Matrix3x2.Identity, SpriteStyle.Plain, new(0, 0, 40, 40), mode, amount));
        Assert.InRange(Share(picture), amount - 0.02f, amount + 0.02f);
        // The probes sit a little off the middle lines: (35, 18) is just above the centre and (21,
        // 4) just right of it. Both therefore lie in the upper right quarter that a radial fill of
        // 0.25 covers.
        foreach (var (name, x, y) in new[] { ("left", 4, 21), ("right", 35, 18), ("low", 18, 35), ("high", 21, 4) })
        {
            if (where.Contains(name))
                Assert.Equal(Color.White, picture[x, y]);
        }
    }

    [Fact]
    public void Margins_keep_their_size_when_stretched()
    {
        // A red frame of 2 pixels round one blue pixel.
        var picture = Screen.Draw(50, 30, (device, batch) =>
        {
            // Without smoothing no red mixes into blue, which lets the colours be compared
            // exactly.
            using var texture = device.CreateTexture(5, 5, smooth: false);
            var pixels = new Picture(5, 5);
            for (var i = 0; i < 25; i++)
                new byte[] { 255, 0, 0, 255 }.CopyTo(pixels.Pixels, i * 4);
            // Index 12 is row 2, column 2 of the 5 by 5 picture, its centre. Stretched to 50 by 30
            // with borders of 2, blue must run from 2 to 47 across and from 2 to 27 down.
            new byte[] { 0, 0, 255, 255 }.CopyTo(pixels.Pixels, 12 * 4);
            texture.Upload(pixels);
            var sprite = new Sprite("frame", texture, new(0, 0, 5, 5), Vector2.Zero, border: new(2, 2, 2, 2));
            batch.DrawSliced(sprite, Matrix3x2.Identity, SpriteStyle.Plain, new(0, 0, 50, 30), 1);
            // The texture is disposed when this callback ends, so the batch has to be drawn before
            // that.
            batch.Flush();
        });
        Assert.Equal([Color.Red, Color.Red, Color.Blue, Color.Blue, Color.Red],
            new[] { picture[1, 15], picture[25, 1], picture[2, 2], picture[47, 27], picture[48, 15] });
    }

    [Fact]
    public void Lines_have_width_colours_and_meet_at_corners()
    {
        // At width 10 each arm covers 400 pixels. They share a 5 by 5 square on the inside of the
        // bend, and the filled outer corner adds one of equal size: 400 + 400 - 25 + 25 = 800.
        var line = new LineStyle { StartWidth = 10, EndWidth = 10, Gradient = new((0, Color.Red), (1, Color.Blue)) };
        var picture = Screen.Draw(60, 60, (_, batch) =>
            batch.DrawLine([new(10, 50), new(50, 50), new(50, 10)], Matrix3x2.Identity, line, Color.White, SpriteStyle.Plain));
        // Two arms of 40, the outer corner filled, the inner one not drawn twice.
        Assert.InRange(Share(picture) * 3600, 795, 805);
        // The line starts at scene (10, 50), which is row 10 here, and ends at (50, 10), which is
        // row 50. Pixel (54, 6) lies in the outer corner, halfway along, where red and blue are
        // mixed.
        Assert.InRange(picture[12, 10].R, 0.9f, 1);
        Assert.InRange(picture[50, 48].B, 0.9f, 1);
        Assert.True(picture[54, 6].A > 0 && picture[54, 6].R > 0.3f);
    }

    /// <summary>
    /// Times outside the keys take the nearest end colour. Between them the blend is linear: 0.25
    /// is halfway from 0 to 0.5 and gives half red, half blue.
    /// </summary>
    [Theory]
    [InlineData(-1f, 1f, 0f)]
    [InlineData(0.25f, 0.5f, 0.5f)]
    [InlineData(0.5f, 0f, 1f)]
    [InlineData(2f, 0f, 1f)]
    public void Gradients_blend_between_keys(float time, float red, float blue)
    {
        var gradient = new Gradient([(0, Color.Red), (0.5f, Color.Blue)], [(0, 1)]);
        Assert.Equal(new(red, 0, blue), gradient.Evaluate(time));
    }

    [Fact]
    public void Stepped_gradients_take_the_next_key()
    {
        // A stepped key rules the time up to and including its own: 0.5 is still red, and 0.6
        // already belongs to the key at 1.
        var gradient = new Gradient([(0.5f, Color.Red), (1, Color.Blue)], [(0, 1)], stepped: true);
        Assert.Equal([Color.Red, Color.Red, Color.Blue], new[] { 0.2f, 0.5f, 0.6f }.Select(gradient.Evaluate));
    }

    [Fact]
    public void Lamps_light_what_is_lit()
    {
        // A lamp in the upper right quarter, over a picture as large as the surface and one that shines by itself.
        var picture = Screen.Draw(256, 256, (device, batch) =>
        {
            var light = new SceneLight();
            // The surrounding light is set first and lamps add to it: (0.25, 0.25, 0.5) plus (0.5,
            // 0.5, 0) gives the (0.75, 0.75, 0.5) expected under the lamp.
            light.Begin(new(0, 0, 256, 256), new(0.25f, 0.25f, 0.5f), Color.White);
            light.AddLamp(Matrix3x2.CreateScale(60) * Matrix3x2.CreateTranslation(220, 226), new(0.5f, 0.5f, 0), core: 0.9f);
            batch.Begin(Screen.Pixels(256, 256), light);
            batch.Draw(device.White, Matrix3x2.Identity, SpriteStyle.Plain with { Light = LightMode.Lit }, new(0, 0, 256, 256));
            // Drawn later and with the plain style, this square must stay pure white although the
            // light around it is dim.
            batch.Draw(device.White, Matrix3x2.Identity, SpriteStyle.Plain, new(0, 0, 20, 20));
        });
        AssertNear(new(0.75f, 0.75f, 0.5f), picture[220, 30]);
        AssertNear(new(0.25f, 0.25f, 0.5f), picture[30, 30]);
        AssertNear(new(0.25f, 0.25f, 0.5f), picture[220, 220]);
        AssertNear(Color.White, picture[10, 250]);

        static void AssertNear(Color expected, Color actual) =>
            Assert.True(Math.Abs(expected.R - actual.R) + Math.Abs(expected.G - actual.G) + Math.Abs(expected.B - actual.B) < 0.03f, $"{expected} {actual}");
    }

    /// <summary>
    /// Text is read as pairs of time and colour, so a time without a colour or a colour without a
    /// time is refused, as is empty text. The last two digits of an eight-digit colour are its
    /// alpha, which blends too: 1 to 0 gives 0.5 halfway.
    /// </summary>
    [Theory]
    [InlineData("0 #FF0000 1 #0000FF00", true)]
    [InlineData("0 #FF0000 1", false)]
    [InlineData("#FF0000", false)]
    [InlineData("", false)]
    public void Gradients_are_written_as_keys(string text, bool isGood)
    {
        Assert.Equal(isGood, Gradient.TryParse(text, out var gradient));
        if (isGood)
            Assert.Equal(new(0.5f, 0, 0.5f, 0.5f), gradient!.Evaluate(0.5f));
    }

    /// <summary>
    /// Counts pixels whose red or blue byte exceeds 60 and divides by the area. Green is left out,
    /// so a purely green picture would count as empty.
    /// </summary>
    private static float Share(Picture picture) => Enumerable.Range(0, picture.Width * picture.Height)
        .Sum(i => Math.Max(picture.Pixels[i * 4], picture.Pixels[i * 4 + 2]) > 60 ? 1f : 0) / (picture.Width * picture.Height);
}
