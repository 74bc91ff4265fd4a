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
    public void PicturesKeepTheirSceneSizeAtAnyScale()
    {
        using var art = ArtLibrary.Load(new(folder), 1.5f, null);
        var sprite = art.Get("lamp/body");
        Assert.Equal(new(20, 40), sprite.Size);
        Assert.Equal(new(-0.1f, 0, 0.2f, 0.4f), sprite.Bounds);
        Assert.Equal(new(30, 60), sprite.Area.Size);
    }

    [Fact]
    public void FinishedPicturesAreTakenUpUntilSomethingBehindThemChanges()
    {
        Assert.Equal(Color.Blue, Shown("night/lamp"));
        var kept = Directory.GetFiles(cache);
        Assert.Equal(2, kept.Length);
        var before = File.GetLastWriteTimeUtc(kept[0]);

        Assert.Equal(Color.Blue, Shown("night/lamp"));
        Assert.Equal(before, File.GetLastWriteTimeUtc(kept[0]));

        // The night's lamp is a copy: it changes with the first.
        Write("lamp/body", """<rect class="fill ice" x="-10" y="-40" width="20" height="40" /><rect class="fill red" x="-10" y="-40" width="20" height="39" />""");
        Shown("night/lamp");
        Assert.Equal(2, Directory.GetFiles(cache).Except(kept).Count());
        Assert.Equal(2, Directory.GetFiles(cache).Length);
    }

    [Fact]
    public void BrokenAndMissingPicturesShowAStandInAndOneLine()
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
        Assert.Contains("lamp/broken.svg(2): <rect>", lines[0]);
        Assert.Equal("There is no picture \"lamp/gone\"", lines[1]);
    }

    [Fact]
    public void ManyPicturesFillPagesWithoutTouching()
    {
        var random = new Random(5);
        for (var i = 0; i < 150; i++)
            Write($"many/{i}", $"""<rect class="fill red" width="{random.Next(20, 400)}" height="{random.Next(20, 400)}" />""");
        using var art = ArtLibrary.Load(new(folder), 1, null);
        var areas = art.Names.Select(art.Get).Select(s => (s.Page, s.Area)).ToList();
        Assert.InRange(areas.Max(a => a.Page), 1, 3);
        for (var a = 0; a < areas.Count; a++)
        {
            Assert.InRange(areas[a].Area.XMax, 0, 2048);
            for (var b = 0; b < a; b++)
                Assert.False(areas[a].Page == areas[b].Page && Touch(areas[a].Area, areas[b].Area));
        }
    }

    [Fact]
    public void LargePicturesComeWhenTheyAreFirstSeenWhateverBecameOfTheKeptOnes()
    {
        Write("sky/dawn", """<rect class="fill ice" width="20" height="900" /><rect class="fill red" width="20" height="20" />""");
        ArtLibrary.Load(new(folder), 1, cache).Dispose();
        var art = ArtLibrary.Load(new(folder), 1, cache);
        var late = ArtLibrary.Load(new(folder), 1, cache);
        Assert.Equal((Color.Blue, Color.Red), Ends(art));
        foreach (var file in Directory.GetFiles(cache))
            File.Delete(file);
        Assert.Equal((Color.Blue, Color.Red), Ends(late));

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
