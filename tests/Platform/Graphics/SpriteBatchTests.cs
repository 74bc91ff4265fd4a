using Lumo.Platform.Graphics;

namespace Lumo.Platform.Tests.Graphics;

public class SpriteBatchTests
{
    [Theory]
    [InlineData("plain", 255, 128, 64)]
    [InlineData("tint", 128, 128, 0)]
    [InlineData("offset", 255, 179, 64)]
    [InlineData("grey", 148, 148, 148)]
    [InlineData("half saturation", 202, 138, 106)]
    [InlineData("dark value", 128, 64, 32)]
    [InlineData("whole turn of hue", 255, 128, 64)]
    public void Colours_go_through_the_style(string what, int red, int green, int blue)
    {
        var style = SpriteStyle.Plain;
        switch (what)
        {
            case "tint": style.Tint = new(0.5f, 1, 0); break;
            case "offset": style.Offset = new(0, 0.2f, 0); break;
            case "grey": style.Grey = 1; break;
            case "half saturation": style.HsvOffset = new(0, -50, 0); break;
            case "dark value": style.HsvOffset = new(0, 0, -50); break;
            case "whole turn of hue": style.HsvOffset = new(360, 0, 0); break;
        }
        var picture = Screen.Draw(8, 8, (device, batch) =>
        {
            using var texture = device.CreateTexture(1, 1);
            texture.Upload(new(1, 1, [255, 128, 64, 255]));
            Fill(batch.Add(texture, style), new(0, 0, 8, 8), style);
            batch.Flush();
        });
        var p = picture.Pixels;
        Assert.InRange(p[0], red - 2, red + 2);
        Assert.InRange(p[1], green - 2, green + 2);
        Assert.InRange(p[2], blue - 2, blue + 2);
    }

    [Fact]
    public void Different_styles_and_pages_share_one_call() => Screen.Draw(8, 8, (device, batch) =>
    {
        using var texture = device.CreateTexture(2, 2, pages: 3);
        for (var i = 0; i < 30; i++)
        {
            var style = new SpriteStyle(new(1, 1, 1, i / 30f)) { Page = i % 3, Grey = i % 2, Cover = i % 2 };
            Fill(batch.Add(texture, style), new(0, 0, 8, 8), style);
        }
        batch.Flush();
        Assert.Equal((1, 30), (batch.DrawCalls, batch.Sprites));
    });

    [Fact]
    public void A_picture_comes_when_it_is_drawn_and_again_when_it_was_not_seen_for_long() => Screen.Run(device =>
    {
        // All in one go: nobody else may show frames meanwhile.
        var loads = 0;
        using var texture = device.CreateTexture(new Vector2Int(1, 1), () =>
        {
            loads++;
            return new Picture(1, 1, [255, 0, 0, 255]);
        });
        Assert.Equal(0, loads);
        Draw();
        Pass(1000);
        Draw();
        Assert.Equal(1, loads);
        Pass(4000);
        Draw();
        Assert.Equal(2, loads);
        return loads;

        void Draw() => Assert.Equal(Color.Red, Screen.Draw(device, 1, 1, (_, batch) =>
            Fill(batch.Add(texture, SpriteStyle.Plain), new(0, 0, 1, 1), SpriteStyle.Plain))[0, 0]);

        void Pass(int frames) => Assert.True(Enumerable.Range(0, frames).All(_ => device.Present()));
    });

    [Fact]
    public void An_emptied_texture_shows_nothing_on_any_page()
    {
        var picture = Screen.Run(device =>
        {
            using var texture = device.CreateTexture(1, 1, pages: 2);
            texture.Upload(new(1, 1, [255, 0, 0, 255]), page: 0);
            texture.Upload(new(1, 1, [255, 0, 0, 255]), page: 1);
            texture.Clear();
            return Screen.Draw(device, 2, 1, (_, batch) =>
            {
                for (var page = 0; page < 2; page++)
                {
                    var style = SpriteStyle.Plain with { Page = page };
                    Fill(batch.Add(texture, style), new(page, 0, 1, 1), style);
                }
            });
        });
        Assert.Equal((Color.Black, Color.Black), (picture[0, 0], picture[1, 0]));
    }

    [Fact]
    public void Cover_zero_adds_light()
    {
        var picture = Screen.Draw(4, 4, (device, batch) =>
        {
            device.Clear(new(0.25f, 0.25f, 0.25f));
            var style = new SpriteStyle(new(0.5f, 0.25f, 0.125f)) { Cover = 0 };
            Fill(batch.Add(device.White.Texture!, style), new(0, 0, 4, 4), style);
        });
        Assert.Equal(new byte[] { 192, 128, 96, 255 }, picture.Pixels[..4]);
    }

    [Theory]
    [InlineData(0f, 0f, 0f), InlineData(1f, 0f, 1f), InlineData(0f, 0.25f, 0f)]
    public void Ink_stays_ink_under_a_tint(float red, float green, float blue)
    {
        var ink = new byte[] { 36, 18, 63, 255 };
        var (drawn, white) = Screen.Run(device =>
        {
            using var texture = device.CreateTexture(1, 1);
            texture.Upload(new(1, 1, ink));
            var style = new SpriteStyle(new(red, green, blue)) { KeepsInk = true };
            return (Draw(texture), Draw(device.White.Texture!));

            byte[] Draw(Texture picture) => Screen.Draw(device, 1, 1, (_, batch) => Fill(batch.Add(picture, style), new(0, 0, 1, 1), style)).Pixels;
        });
        Assert.Equal(ink.Select(static b => b / 255f), drawn.Select(static b => b / 255f), static (a, b) => Math.Abs(a - b) < 0.01f);
        // And nothing gets darker than it, but takes the colour.
        Assert.All(white.Zip(ink), static pair => Assert.True(pair.First >= pair.Second - 2));
        Assert.True(white[0] >= red * 250 && white[1] >= green * 250 && white[2] >= blue * 250);
        Assert.True(white[1] < 90);
    }

    [Fact]
    public void Masks_let_through_inside_or_outside()
    {
        var picture = Screen.Draw(6, 1, (device, batch) =>
        {
            var style = SpriteStyle.Plain;
            batch.SetStencil(StencilMode.Mark);
            Fill(batch.Add(device.White.Texture!, style), new(0, 0, 3, 1), style);
            batch.SetStencil(StencilMode.Inside);
            style.Tint = Color.Red;
            Fill(batch.Add(device.White.Texture!, style), new(1, 0, 4, 1), style);
            batch.SetStencil(StencilMode.Outside);
            style.Tint = Color.Blue;
            Fill(batch.Add(device.White.Texture!, style), new(2, 0, 3, 1), style);
            batch.SetStencil(StencilMode.Off);
        });
        var row = Enumerable.Range(0, 6).Select(x => picture[x, 0]).ToArray();
        Assert.Equal([Color.Black, Color.Red, Color.Red, Color.Blue, Color.Blue, Color.Black], row);
    }

    [Fact]
    public void Pictures_stand_upright_on_targets_and_screen()
    {
        // White above, black below; drawn on a target, that target drawn on the window.
        var (target, window) = Screen.Run(device =>
        {
            using var texture = device.CreateTexture(1, 2, smooth: false);
            texture.Upload(new(1, 2, [255, 255, 255, 255, 0, 0, 0, 255]));
            using var batch = new SpriteBatch(device);
            using var target = device.CreateTarget(64, 64);
            var style = SpriteStyle.Plain;
            device.Target = target;
            batch.Begin(Screen.Pixels(64, 64));
            Fill(batch.Add(texture, style), new(0, 0, 64, 64), style);
            batch.Flush();
            device.Target = null;
            batch.Begin(Screen.Pixels(64, 64));
            Fill(batch.Add(target.Texture, style), new(0, 0, 64, 64), style);
            batch.Flush();
            return (target.Read(), device.Read());
        });
        Assert.Equal((Color.White, Color.Black), (target[5, 5], target[5, 60]));
        Assert.Equal((Color.White, Color.Black), (window[5, 5], window[5, 60]));
    }

    [Theory]
    [InlineData("_CircleFill", 0.25f, 0.25f)]
    [InlineData("_CircleFill", 1f, 1f)]
    [InlineData("_BurnValue", 0.5f, 0.5f)]
    [InlineData("_BurnValue", 1f, 0f)]
    [InlineData("_Radius", 0.5f, 0.19f)]
    public void Shader_values_leave_a_part(string name, float value, float left)
    {
        var picture = Screen.Draw(64, 64, (device, batch) =>
        {
            var values = new ShaderValues();
            values.SetFloat(name, value);
            var style = SpriteStyle.Plain;
            Fill(batch.AddSpecial(device.White.Texture!, style, values, new(0, 0, 1, 1)), new(0, 0, 64, 64), style);
        });
        var lit = Enumerable.Range(0, 64 * 64).Count(i => picture.Pixels[i * 4] > 20) / 4096f;
        Assert.InRange(lit, left - 0.06f, left + 0.06f);
    }

    private static void Fill(Span<SpriteVertex> corners, Rect area, SpriteStyle style)
    {
        corners[0] = new() { X = area.X, Y = area.Y, U = 0, V = 65535, Style = style };
        corners[1] = new() { X = area.XMax, Y = area.Y, U = 65535, V = 65535, Style = style };
        corners[2] = new() { X = area.XMax, Y = area.YMax, U = 65535, V = 0, Style = style };
        corners[3] = new() { X = area.X, Y = area.YMax, U = 0, V = 0, Style = style };
    }
}
