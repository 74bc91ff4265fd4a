using Lumo.Platform.Art;
using Lumo.Platform.Graphics;
using Lumo.Platform.Input;
using Lumo.Platform.Loop;
using Lumo.Platform.Rendering;
using Lumo.Platform.Scenes;
using Lumo.Platform.Sounds;
using Lumo.Platform.Templates;

namespace Lumo.Look;

/// <summary>A running tree with the game's templates, on a surface that no screen shows.</summary>
internal sealed class Stage : IDisposable
{
    private const float FRAME = 1 / 60f;

    private readonly SdlGraphicsContext context;
    private readonly GraphicsDevice device;
    private readonly GameLoop loop = new(new SceneTree(), new InputState());

    /// <summary>Sharpness is for what is shown larger than in the game.</summary>
    public Stage(int width, int height, float sharpness = 1)
    {
        context = SdlGraphicsContext.CreateOffscreen(width, height);
        device = new(context);
        Renderer = new(device);
        Camera.ScreenSize = new(width, height);
        Art = ArtLibrary.Load(Content.Art, height / 600f * sharpness, ArtLibrary.DefaultCache);
        Art.Upload(device);
        Sounds = new AudioLibrary(Content.Folder, AudioLibrary.DefaultCache);
        var content = new ContentLibrary(Content.Folder, Art, Sounds);
        content.Readers.AddClasses(typeof(View.Levels.LevelUI).Assembly);
        content.Readers.AddClasses(typeof(Managers.MainManager).Assembly);
        Library = content;
    }

    public ArtLibrary Art { get; }
    public AudioLibrary Sounds { get; }
    public ContentLibrary Library { get; }
    public TemplateLibrary Templates => Library.Templates;
    public SceneTree Tree => loop.Tree;
    public GameLoop Loop => loop;
    public SceneRenderer Renderer { get; }

    /// <summary>Seconds that were played.</summary>
    public float Time { get; private set; }

    /// <summary>A template that must be there; the message names those that are.</summary>
    public SceneObject Create(string name) => Templates.Names.Contains(name)
        ? Templates.Create(name)
        : throw new IOException($"There is no template \"{name}\". In its folder: "
            + string.Join(", ", Templates.Names.Where(n => Path.GetDirectoryName(name) is "" || Path.GetDirectoryName(n) == Path.GetDirectoryName(name))));

    public void Play(float seconds)
    {
        for (var time = 0f; time < seconds; time += FRAME)
            loop.Step(Math.Min(FRAME, seconds - time));
        Time += Math.Max(0, seconds);
    }

    public Picture Photograph() => loop.Photograph(Renderer);

    public void Dispose()
    {
        Renderer.Dispose();
        Art.Dispose();
        device.Dispose();
        context.Dispose();
    }
}
