using System.Collections.Concurrent;
using Lumo.Platform.Graphics;

namespace Lumo.Platform.Art;

/// <summary>All pictures of the game, drawn once at the size they are shown and packed into pages.</summary>
public sealed class ArtLibrary : IDisposable
{
    private const int PageSize = 2048;
    private const int Gap = 2;
    private const string WhiteName = " white";

    private readonly Dictionary<string, Sprite[]> sheets = [];
    private readonly HashSet<string> missed = [];
    private readonly List<Texture> textures = [];
    private readonly Func<IEnumerable<DrawnPicture>> draw;
    private List<DrawnPicture> waiting;
    private GraphicsDevice? device;
    private int pages;

    private ArtLibrary(float scale, Func<IEnumerable<DrawnPicture>> draw)
    {
        Scale = scale;
        this.draw = draw;
        waiting = [.. draw()];
        Place(waiting);
    }

    /// <summary>Real pixels for each scene pixel.</summary>
    public float Scale { get; }

    /// <summary>What is shown in place of a picture that is missing.</summary>
    public Sprite StandIn { get; private set; } = null!;

    public IEnumerable<string> Names => sheets.Keys.Where(name => name != WhiteName);

    /// <summary>Draws everything on worker threads, or takes it from the last run. Cache null keeps nothing.</summary>
    public static ArtLibrary Load(ArtSource source, float scale, string? cache) =>
        new(scale, () => Draw(source, scale, cache).Append(MissingPicture.Draw(scale)).Append(White()));

    /// <inheritdoc cref="Load"/>
    public static Task<ArtLibrary> LoadAsync(ArtSource source, float scale, string? cache) => Task.Run(() => Load(source, scale, cache));

    public static string DefaultCache => ArtCache.DefaultFolder;

    /// <summary>Hands all pictures to the graphics card. Until then sprites have their sizes, but draw nothing.</summary>
    public void Upload(GraphicsDevice device)
    {
        var shared = device.CreateTexture(PageSize, PageSize, Math.Max(1, pages));
        textures.Add(shared);
        foreach (var drawn in waiting)
        {
            var texture = shared;
            if (!FitsPage(drawn.Picture))
                textures.Add(texture = device.CreateTexture(drawn.Picture.Width, drawn.Picture.Height));
            SpriteOf(drawn)!.Attach(texture);
        }
        Fill(waiting);
        waiting = [];
        this.device = device;
        device.Renewed += DrawAgain;
        var white = Find(WhiteName)!;
        // Its middle only, so that nothing beside it shines in.
        device.White = new(white.Name, white.Texture, new(white.Area.Center - Vector2.One / 2, Vector2.One), new(0.5f, 0.5f), 1, white.Page);
    }

    /// <summary>A picture by name: "furnace/body", or "furnace/eyes[2]" from a sheet. What is missing is logged once and shows as a stand-in.</summary>
    public Sprite Get(string name)
    {
        if (Find(name) is { } sprite)
            return sprite;
        if (missed.Add(name))
            Log.LogError($"There is no picture \"{name}\"");
        return StandIn;
    }

    /// <summary>As <see cref="Get"/>, but null where there is none.</summary>
    public Sprite? Find(string name)
    {
        if (sheets.TryGetValue(name, out var sheet))
            return sheet[0];
        var bracket = name.LastIndexOf('[');
        return bracket > 0 && name[^1] == ']' && int.TryParse(name.AsSpan(bracket + 1, name.Length - bracket - 2), out var index)
            && sheets.TryGetValue(name[..bracket], out sheet) && (uint)index < (uint)sheet.Length ? sheet[index] : null;
    }

    /// <summary>All pictures of a sheet in order; a drawing without frames is a sheet of one.</summary>
    public IReadOnlyList<Sprite> Sheet(string name) => sheets.TryGetValue(name, out var sheet) ? sheet : [Get(name)];

    public void Dispose()
    {
        device?.Renewed -= DrawAgain;
        device?.ResetWhite();
        textures.ForEach(t => t.Dispose());
    }

    // Keeping all pictures for that would double the memory that they take.
    private void DrawAgain() => Fill(draw());

    private void Fill(IEnumerable<DrawnPicture> pictures)
    {
        foreach (var drawn in pictures)
        {
            // Drawings may have changed since the game began.
            if (SpriteOf(drawn) is { } sprite && sprite.Area.Size == new Vector2(drawn.Picture.Width, drawn.Picture.Height))
                sprite.Texture!.Upload(drawn.Picture, sprite.Page, (int)sprite.Area.X, (int)sprite.Area.Y);
        }
    }

    private Sprite? SpriteOf(DrawnPicture drawn) => drawn.Name.Length == 0 ? StandIn
        : sheets.TryGetValue(drawn.Name, out var sheet) && drawn.Index < sheet.Length ? sheet[drawn.Index] : null;

    private static IEnumerable<DrawnPicture> Draw(ArtSource source, float scale, string? cache)
    {
        var kept = cache is null ? null : new ArtCache(source, cache, scale);
        var found = new ConcurrentDictionary<string, IReadOnlyList<DrawnPicture>>();
        var subjects = source.Names().GroupBy(name => name.LastIndexOf('/') is var slash and >= 0 ? name[..slash] : "").ToList();
        Parallel.ForEach(subjects, new() { MaxDegreeOfParallelism = Math.Max(1, Environment.ProcessorCount - 1) }, subject =>
        {
            var names = subject.ToList();
            if (kept?.Load(subject.Key, names) is not { } pictures)
            {
                pictures = Draw(source, names, scale, out var complete);
                if (complete)
                    kept?.Save(subject.Key, names, pictures);
            }
            found[subject.Key] = pictures;
        });
        return subjects.SelectMany(s => found[s.Key]);
    }

    private static List<DrawnPicture> Draw(ArtSource source, List<string> names, float scale, out bool complete)
    {
        var pictures = new List<DrawnPicture>();
        complete = true;
        foreach (var name in names)
        {
            try
            {
                pictures.AddRange(Drawing.Render(source, name, scale));
            }
            catch (ArtException e)
            {
                complete = false;
                Log.LogError(e.Message);
                pictures.Add(MissingPicture.Draw(scale) with { Name = name });
            }
        }
        return pictures;
    }

    private static DrawnPicture White()
    {
        var picture = new Picture(4, 4);
        picture.Pixels.AsSpan().Fill(255);
        return new(WhiteName, 0, picture, new(2, 2), Vector4.Zero);
    }

    private void Place(IReadOnlyList<DrawnPicture> pictures)
    {
        var open = new List<SkylinePacker>();
        var places = new (int Page, int X, int Y)[pictures.Count];
        // High ones first packs best; equal heights keep their order, so that every run packs alike.
        foreach (var i in Enumerable.Range(0, pictures.Count).OrderByDescending(i => pictures[i].Picture.Height))
            places[i] = PlaceOne(open, pictures[i].Picture);
        pages = open.Count;
        for (var i = 0; i < pictures.Count; i++)
        {
            var (drawn, (page, x, y)) = (pictures[i], places[i]);
            var (width, height) = (drawn.Picture.Width, drawn.Picture.Height);
            var pivot = new Vector2(drawn.Joint.X / width, 1 - drawn.Joint.Y / height);
            var sprite = new Sprite(drawn.Index == 0 ? drawn.Name : $"{drawn.Name}[{drawn.Index}]", new(x, y, width, height), pivot, Scale, page, drawn.Border);
            if (drawn.Name.Length == 0)
                StandIn = sprite;
            else
                sheets[drawn.Name] = drawn.Index == 0 ? [sprite] : [.. sheets[drawn.Name], sprite];
        }
    }

    private static (int Page, int X, int Y) PlaceOne(List<SkylinePacker> open, Picture picture)
    {
        if (!FitsPage(picture))
            return (0, 0, 0);
        for (var page = 0; ; page++)
        {
            if (page == open.Count)
                open.Add(new(PageSize));
            if (open[page].TryPlace(picture.Width + Gap, picture.Height + Gap, out var x, out var y))
                return (page, x, y);
        }
    }

    private static bool FitsPage(Picture picture) => picture.Width + Gap <= PageSize && picture.Height + Gap <= PageSize;
}
