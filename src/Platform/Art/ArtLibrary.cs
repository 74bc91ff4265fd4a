using System.Collections.Concurrent;
using Lumo.Platform.Documents;
using Lumo.Platform.Graphics;

namespace Lumo.Platform.Art;

/// <summary>
/// All pictures of the game, drawn once at the size they are shown. Small ones are packed into pages; a large one has a texture of its own,
/// which is made when it is first seen.
/// </summary>
public sealed class ArtLibrary : IDisposable
{
    // Corners count places on a page up to 65535, which is 51 times this: so pictures lie on whole pixels wherever they got their place.
    internal const int PAGE_SIZE = 1285;
    // Few pictures are larger, but they fill nine tenths of the memory and take nine tenths of the drawing, and most of them are seen late or never.
    private const int LARGE_SIDE = 320;
    private const int GAP = 2;
    private const string WHITE_NAME = " white";

    private readonly Dictionary<string, Sprite[]> sheets = [];
    private readonly HashSet<string> missed = [];
    private readonly List<Texture> textures = [];
    private readonly Func<IEnumerable<ArtPiece>> draw;
    private readonly Func<float, ArtLibrary> drawAnew;
    private ArtLibrary? shown;
    private readonly List<ArtPiece> late;
    private List<ArtPiece> waiting;
    private GraphicsDevice? device;
    private int pages;

    private ArtLibrary(float scale, Func<IEnumerable<ArtPiece>> draw, Func<float, ArtLibrary> drawAnew)
    {
        Scale = scale;
        this.drawAnew = drawAnew;
        this.draw = draw;
        waiting = [.. draw()];
        late = waiting.FindAll(piece => piece.Prepare is not null);
        Place(waiting);
    }

    /// <summary>Real pixels for each scene pixel.</summary>
    public float Scale { get; private set; }

    /// <summary>The pictures were drawn for another scale.</summary>
    public event Action? Replaced;

    /// <summary>Whether the graphics card has the pictures.</summary>
    public bool IsUploaded => device is not null;

    /// <summary>What is shown in place of a picture that is missing.</summary>
    public Sprite StandIn { get; private set; } = null!;

    public IEnumerable<string> Names => sheets.Keys.Where(name => name != WHITE_NAME);

    /// <summary>
    /// Draws everything on worker threads, or takes it from the last run; large pictures wait until they are seen, or for
    /// <see cref="PrepareAsync"/>. Cache null keeps nothing. The report is a share of the whole, from any thread. Pictures of different
    /// scales cover the same where they share a grid, which is a scale too.
    /// </summary>
    public static ArtLibrary Load(ArtSource source, float scale, string? cache, Action<float>? report = null, float? grid = null) =>
        Load(source, scale, grid ?? scale, cache, report);

    private static ArtLibrary Load(ArtSource source, float scale, float grid, string? cache, Action<float>? report) => new(scale,
        () => Draw(source, scale, grid, cache, report).Append(new(MissingPicture.Draw(scale))).Append(new(White())),
        other => Load(source, other, grid, cache, null));

    /// <inheritdoc cref="Load(ArtSource, float, string?, Action{float}?, float?)"/>
    public static Task<ArtLibrary> LoadAsync(ArtSource source, float scale, string? cache, Action<float>? report = null, float? grid = null) =>
        Task.Run(() => Load(source, scale, cache, report, grid));

    public static string DefaultCache => ArtCache.DefaultFolder;

    /// <summary>Hands all pictures to the graphics card. Until then sprites have their sizes, but draw nothing.</summary>
    public void Upload(GraphicsDevice device)
    {
        var shared = device.CreateTexture(PAGE_SIZE, PAGE_SIZE, Math.Max(1, pages));
        textures.Add(shared);
        foreach (var piece in waiting)
        {
            var texture = shared;
            if (StandsAlone(piece.Size))
                textures.Add(texture = device.CreateTexture(piece.Size, () => Load(piece)));
            SpriteOf(piece)!.Attach(texture);
        }
        Fill(shared, waiting);
        waiting = [];
        this.device = device;
        device.Renewed += FillAgain;
        var white = Find(WHITE_NAME)!;
        // Its middle only, so that nothing beside it shines in.
        device.White = new(white.Name, white.Texture, new(white.Area.Center - Vector2.One / 2, Vector2.One), new(0.5f, 0.5f), 1, white.Page);
    }

    /// <summary>Draws the large pictures that were not kept yet, so that nobody waits when they are seen. The game goes on beside it.</summary>
    public Task PrepareAsync() => Task.Run(() => Prepare((shown ?? this).late));

    /// <summary>Draws everything for another scale on worker threads, for <see cref="Replace"/>.</summary>
    public Task<ArtLibrary> DrawAnewAsync(float scale)
    {
        // What may be on the screen has to be there at once.
        var current = shown ?? this;
        var unseen = current.late.Where(piece => current.SpriteOf(piece)!.Texture is { IsAway: true }).Select(piece => (piece.Name, piece.Index)).ToHashSet();
        return Task.Run(() =>
        {
            var drawn = drawAnew(scale);
            Prepare(drawn.late.Where(piece => !unseen.Contains((piece.Name, piece.Index))));
            return drawn;
        });
    }

    /// <summary>Shows the pictures of another scale from now on, between two frames. Sprites stay who they are, and as large in the scene.</summary>
    public void Replace(ArtLibrary drawn)
    {
        var card = device ?? throw new InvalidOperationException("The pictures were not uploaded yet");
        // The old ones go first: there may be no room for both.
        Release();
        drawn.Upload(card);
        shown = drawn;
        Scale = drawn.Scale;
        StandIn.TakeFrom(drawn.StandIn);
        foreach (var (name, sheet) in sheets)
        {
            var others = drawn.sheets.GetValueOrDefault(name, []);
            // Drawings may have changed since the game began.
            for (var i = 0; i < sheet.Length; i++)
                sheet[i].TakeFrom(i < others.Length ? others[i] : drawn.StandIn);
        }
        Replaced?.Invoke();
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

    public void Dispose() => Release();

    /// <summary>Whether a picture is too large to share a page.</summary>
    internal static bool StandsAlone(Vector2Int size) => size.X > LARGE_SIDE || size.Y > LARGE_SIDE;

    private void Release()
    {
        shown?.Release();
        device?.Renewed -= FillAgain;
        device?.ResetWhite();
        textures.ForEach(t => t.Dispose());
        textures.Clear();
    }

    // Few at once: each can take a hundred megabytes.
    private static void Prepare(IEnumerable<ArtPiece> pieces) =>
        Parallel.ForEach(pieces, new() { MaxDegreeOfParallelism = Math.Max(1, Environment.ProcessorCount / 4) }, piece =>
        {
            try
            {
                piece.Prepare!();
            }
            catch (DocumentException e)
            {
                Log.LogError(e.Message);
            }
        });

    // Keeping the pictures for that would double the memory that they take.
    private void FillAgain() => Fill(textures[0], draw());

    private void Fill(Texture shared, IEnumerable<ArtPiece> pieces)
    {
        // What lies between the pictures shines in at their edges.
        shared.Clear();
        foreach (var piece in pieces.Where(piece => !StandsAlone(piece.Size)))
        {
            // Drawings may have changed since the game began.
            if (SpriteOf(piece) is { } sprite && sprite.Area.Size == (Vector2)piece.Size && Load(piece) is { } picture)
                shared.Upload(picture, sprite.Page, (int)sprite.Area.X, (int)sprite.Area.Y);
        }
    }

    private static Picture? Load(ArtPiece piece)
    {
        try
        {
            var picture = piece.Load();
            return new Vector2Int(picture.Width, picture.Height) == piece.Size ? picture : null;
        }
        // Whoever updates the game or deletes it may be in the middle of a battle.
        catch (Exception e) when (e is DocumentException or IOException or UnauthorizedAccessException)
        {
            Log.LogError(e.Message);
            return null;
        }
    }

    private Sprite? SpriteOf(ArtPiece piece) => piece.Name.Length == 0 ? StandIn
        : sheets.TryGetValue(piece.Name, out var sheet) && piece.Index < sheet.Length ? sheet[piece.Index] : null;

    private static IEnumerable<ArtPiece> Draw(ArtSource source, float scale, float grid, string? cache, Action<float>? report)
    {
        var kept = cache is null ? null : new ArtCache(source, cache, scale, grid);
        var found = new ConcurrentDictionary<string, IReadOnlyList<ArtPiece>>();
        var (all, done) = (source.Names(), 0);
        var subjects = all.GroupBy(name => name.LastIndexOf('/') is var slash and >= 0 ? name[..slash] : "").ToList();
        Parallel.ForEach(subjects, new() { MaxDegreeOfParallelism = Math.Max(1, Environment.ProcessorCount - 1) }, subject =>
        {
            var names = subject.ToList();
            if (kept?.Load(subject.Key, names) is not { } pieces)
            {
                pieces = Draw(source, names, scale, grid, kept, out var complete);
                if (complete)
                    kept?.Save(subject.Key, names, pieces);
            }
            found[subject.Key] = pieces;
            report?.Invoke(Interlocked.Add(ref done, names.Count) / (float)all.Count);
        });
        return subjects.SelectMany(s => found[s.Key]);
    }

    private static List<ArtPiece> Draw(ArtSource source, List<string> names, float scale, float grid, ArtCache? kept, out bool complete)
    {
        var pieces = new List<ArtPiece>();
        complete = true;
        foreach (var name in names)
        {
            try
            {
                foreach (var sketch in Drawing.Sketch(source, name, scale, grid))
                {
                    using var _ = sketch;
                    var (_, index, size, joint, border, _, _) = sketch;
                    pieces.Add(StandsAlone(size) ? new(name, index, size, joint, border, new LatePicture(source, kept, name, index, scale, grid))
                        : new(new(name, index, sketch.Ink(), joint, border)));
                }
            }
            catch (DocumentException e)
            {
                complete = false;
                Log.LogError(e.Message);
                pieces.Add(new(MissingPicture.Draw(scale) with { Name = name }));
            }
        }
        return pieces;
    }

    private static DrawnPicture White()
    {
        var picture = new Picture(4, 4);
        picture.Pixels.AsSpan().Fill(255);
        return new(WHITE_NAME, 0, picture, new(2, 2), Vector4.Zero);
    }

    private void Place(List<ArtPiece> pieces)
    {
        var open = new List<SkylinePacker>();
        var places = new (int Page, int X, int Y)[pieces.Count];
        // High ones first packs best; equal heights keep their order, so that every run packs alike.
        foreach (var i in Enumerable.Range(0, pieces.Count).OrderByDescending(i => pieces[i].Size.Y))
            places[i] = PlaceOne(open, pieces[i].Size);
        pages = open.Count;
        for (var i = 0; i < pieces.Count; i++)
        {
            var (piece, (page, x, y)) = (pieces[i], places[i]);
            var (width, height) = piece.Size;
            var pivot = new Vector2(piece.Joint.X / width, 1 - piece.Joint.Y / height);
            var sprite = new Sprite(piece.Index == 0 ? piece.Name : $"{piece.Name}[{piece.Index}]", new(x, y, width, height), pivot, Scale, page, piece.Border);
            if (piece.Name.Length == 0)
                StandIn = sprite;
            else
                sheets[piece.Name] = piece.Index == 0 ? [sprite] : [.. sheets[piece.Name], sprite];
        }
    }

    private static (int Page, int X, int Y) PlaceOne(List<SkylinePacker> open, Vector2Int size)
    {
        if (StandsAlone(size))
            return (0, 0, 0);
        for (var page = 0; ; page++)
        {
            if (page == open.Count)
                open.Add(new(PAGE_SIZE));
            if (open[page].TryPlace(size.X + GAP, size.Y + GAP, out var x, out var y))
                return (page, x, y);
        }
    }
}
