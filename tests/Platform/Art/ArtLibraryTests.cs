using Lumo.Platform.Art;
using Lumo.Platform.Graphics;
using Lumo.Platform.Tests.Graphics;

namespace Lumo.Platform.Tests.Art;

public sealed class ArtLibraryTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("art").FullName;
    private readonly string cache = Directory.CreateTempSubdirectory("cache").FullName;

    public ArtLibraryTests()
    {
        File.WriteAllText(Path.Combine(folder, "style.xml"), """
            <style>
              <colour name="red" base="#FF0000" />
              <colour name="ice" base="#0000FF" />
            </style>
            """);
        Write("lamp/body", """<rect class="fill red" x="-10" y="-40" width="20" height="40" />""");
        Write("night/lamp", "", """copy="lamp/body" swap="red:ice" """);
    }

    public void Dispose()
    {
        Directory.Delete(folder, true);
        Directory.Delete(cache, true);
    }

    [Fact]
    public void Pictures_keep_their_scene_size_at_any_scale()
    {
        using var art = ArtLibrary.Load(new(folder), 1.5f, null);
        var sprite = art.Get("lamp/body");
        Assert.Equal(new(20, 40), sprite.Size);
        Assert.Equal(new(-0.1f, 0, 0.2f, 0.4f), sprite.Bounds);
        Assert.Equal(new(30, 60), sprite.Area.Size);
    }

    [Theory]
    [InlineData(1.2f, 1.8f)]
    [InlineData(1.2f, 2.4f)]
    [InlineData(1.8f, 0.6f)]
    public void Pictures_of_another_scale_lie_where_the_old_ones_did(float before, float after)
    {
        // Edges between pixels, one picture with a texture of its own, and one that changes over to such.
        Write("odd/small",
            """<rect class="fill red" x="-10.3" y="-33.4" width="21.7" height="40.9" /><rect class="fill ice" x="-4" y="-20" width="9" height="9" />""");
        Write("odd/middle",
            """<rect class="fill red" x="-130.7" y="-90" width="250.1" height="180.3" /><rect class="fill ice" x="0" y="0" width="50" height="50" />""");
        Write("odd/large",
            """<rect class="fill red" x="-350.3" y="-90" width="700" height="180.3" /><rect class="fill ice" x="0" y="0" width="50" height="50" />""");
        Screen.Run(device =>
        {
            using var art = ArtLibrary.Load(new(folder), before, cache);
            art.Upload(device);
            foreach (var name in new[] { "odd/small", "odd/middle", "odd/large" })
                Compare(device, art, name);
            return true;
        });

        void Compare(GraphicsDevice device, ArtLibrary art, string name)
        {
            var sprite = art.Get(name);
            var (size, pivot, bounds, old) = (sprite.Size, sprite.Pivot, sprite.Bounds, Show(device, sprite));
            art.Replace(art.DrawAnewAsync(after).GetAwaiter().GetResult());
            Assert.Same(sprite, art.Get(name));
            Assert.Equal((size, pivot, bounds), (sprite.Size, sprite.Pivot, sprite.Bounds));
            Assert.Equal(after, sprite.Area.Width / sprite.Size.X, 0.001f);
            using (var fresh = ArtLibrary.Load(new(folder), after, null))
            {
                fresh.Upload(device);
                // Their outermost rows may differ, as they end elsewhere.
                Assert.InRange((Middle(Show(device, fresh.Get(name))) - Middle(Show(device, sprite))).Magnitude, 0, 0.4f);
            }
            art.Replace(art.DrawAnewAsync(before).GetAwaiter().GetResult());
            Assert.Equal(old.Pixels, Show(device, sprite).Pixels);
        }

        // As large as the finer ones are: reduced, they would lose pixels.
        Picture Show(GraphicsDevice device, Sprite sprite)
        {
            var zoom = Math.Max(before, after);
            var (width, height) = ((int)(800 * zoom), (int)(400 * zoom));
            using var target = device.CreateTarget(width, height);
            using var batch = new SpriteBatch(device);
            device.Target = target;
            device.Clear(Color.Black);
            batch.Begin(Screen.Pixels(width, height));
            batch.Draw(sprite, Matrix3x2.CreateScale(100 * zoom) * Matrix3x2.CreateTranslation(width / 2, height / 2), SpriteStyle.Plain);
            batch.Flush();
            return target.Read();
        }

        static Vector2 Middle(Picture picture)
        {
            var (sum, seen) = (Vector2.Zero, 0f);
            for (var i = 0; i < picture.Pixels.Length; i += 4)
            {
                var light = picture.Pixels[i] + picture.Pixels[i + 2];
                (sum, seen) = (sum + new Vector2(i / 4 % picture.Width, i / 4 / picture.Width) * light / 1000, seen + light / 1000f);
            }
            return sum / seen;
        }
    }

    [Fact]
    public void Finished_pictures_are_taken_up_until_something_behind_them_changes()
    {
        Assert.Equal(Color.Blue, Shown("night/lamp"));
        var kept = Directory.GetFiles(cache);
        Assert.Equal(2, kept.Length);
        var before = File.GetLastWriteTimeUtc(kept[0]);

        Assert.Equal(Color.Blue, Shown("night/lamp"));
        Assert.Equal(before, File.GetLastWriteTimeUtc(kept[0]));

        // The night's lamp is a copy: it changes with the first.
        Write("lamp/body",
            """<rect class="fill ice" x="-10" y="-40" width="20" height="40" /><rect class="fill red" x="-10" y="-40" width="20" height="39" />""");
        Shown("night/lamp");
        Assert.Equal(2, Directory.GetFiles(cache).Except(kept).Count());
        Assert.Equal(2, Directory.GetFiles(cache).Length);
    }

    [Theory]
    [InlineData(36, 1)]
    [InlineData(-1, 1)]
    [InlineData(0, int.MaxValue)]
    public void Kept_pictures_that_were_damaged_are_drawn_anew(int start, int length)
    {
        Shown("lamp/body");
        var kept = Directory.GetFiles(cache).ToDictionary(file => file, File.ReadAllBytes);
        foreach (var (file, bytes) in kept)
        {
            var damaged = bytes.ToArray();
            var from = start < 0 ? damaged.Length + start : start;
            foreach (ref var value in damaged.AsSpan(from, Math.Min(length, damaged.Length - from)))
                value = length > 1 ? (byte)0 : (byte)~value;
            File.WriteAllBytes(file, damaged);
        }

        Assert.Equal(Color.Red, Shown("lamp/body"));
        Assert.Equal(Color.Blue, Shown("night/lamp"));
        Assert.All(kept, file => Assert.Equal(file.Value, File.ReadAllBytes(file.Key)));
    }

    [Fact]
    public void Broken_and_missing_pictures_show_a_stand_in_and_one_line()
    {
        Write("lamp/broken", """<rect class="glitter" width="20" height="40" />""");
        var lines = new List<string>();
        void Note(LogType type, string message, Exception? _)
        {
            // Tests beside this one have complaints of their own.
            if (message.Contains("lamp/broken") || message.Contains("lamp/gone"))
                lines.Add(message);
        }
        Log.Written += Note;
        using var art = ArtLibrary.Load(new(folder), 1, null);
        Assert.Equal(art.StandIn.Size, art.Get("lamp/broken").Size);
        Assert.Same(art.StandIn, art.Get("lamp/gone"));
        Assert.Same(art.StandIn, art.Get("lamp/gone"));
        Log.Written -= Note;
        Assert.Equal(2, lines.Count);
        Assert.Contains("lamp/broken.svg:2: <rect>", lines[0]);
        Assert.Equal("There is no picture \"lamp/gone\"", lines[1]);
    }

    [Fact]
    public void Many_pictures_fill_pages_without_touching()
    {
        var random = new Random(5);
        for (var i = 0; i < 150; i++)
            Write($"many/{i}", $"""<rect class="fill red" width="{random.Next(20, 300)}" height="{random.Next(20, 300)}" />""");
        using var art = ArtLibrary.Load(new(folder), 1, null);
        var areas = art.Names.Select(art.Get).Select(s => (s.Page, s.Area)).ToList();
        Assert.InRange(areas.Max(a => a.Page), 1, 4);
        for (var a = 0; a < areas.Count; a++)
        {
            Assert.InRange(areas[a].Area.XMax, 0, 1285);
            for (var b = 0; b < a; b++)
                Assert.False(areas[a].Page == areas[b].Page && Touch(areas[a].Area, areas[b].Area));
        }
    }

    [Fact]
    public void Large_pictures_come_when_they_are_first_seen_whatever_became_of_the_kept_ones()
    {
        Write("sky/dawn", """<rect class="fill ice" width="20" height="900" /><rect class="fill red" width="20" height="20" />""");
        ArtLibrary.Load(new(folder), 1, cache).Dispose();
        var art = ArtLibrary.Load(new(folder), 1, cache);
        var late = ArtLibrary.Load(new(folder), 1, cache);
        Assert.Equal((Color.Blue, Color.Red), Ends(art));
        foreach (var file in Directory.GetFiles(cache))
            File.Delete(file);
        Assert.Equal((Color.Blue, Color.Red), Ends(late));

        // Somebody deletes the game, or updates it, while it runs.
        var orphan = ArtLibrary.Load(new(folder), 1, cache);
        File.Delete(Path.Combine(folder, "style.xml"));
        Ends(orphan);

        static (Color, Color) Ends(ArtLibrary art)
        {
            var seen = Screen.Draw(20, 900, (device, batch) =>
            {
                using var _ = art;
                art.Upload(device);
                batch.Draw(art.Get("sky/dawn"), Matrix3x2.Identity, SpriteStyle.Plain, new(0, 0, 20, 900));
                batch.Flush();
            });
            return (seen[10, 890], seen[10, 10]);
        }
    }

    private static bool Touch(Rect a, Rect b) => a.X <= b.XMax && b.X <= a.XMax && a.Y <= b.YMax && b.Y <= a.YMax;

    private Color Shown(string name) => Screen.Draw(20, 40, (device, batch) =>
    {
        using var art = ArtLibrary.Load(new(folder), 1, cache);
        art.Upload(device);
        batch.Draw(art.Get(name), Matrix3x2.CreateScale(100) * Matrix3x2.CreateTranslation(10, 0), SpriteStyle.Plain);
        batch.Flush();
    })[10, 20];

    private void Write(string name, string content, string attributes = "")
    {
        Directory.CreateDirectory(Path.GetDirectoryName(Path.Combine(folder, name))!);
        File.WriteAllText(Path.Combine(folder, name + ".svg"), $"<svg xmlns=\"http://www.w3.org/2000/svg\" {attributes}>\n{content}\n</svg>");
    }
}
