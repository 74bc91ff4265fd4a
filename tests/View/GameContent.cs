using Lumo.Platform.Art;
using Lumo.Platform.Sounds;
using Lumo.Platform.Templates;

namespace Lumo.View.Tests;

/// <summary>The game's own content, read once for all tests.</summary>
public sealed class GameContent : IDisposable
{
    /// <summary>Pixels for each of a drawing's.</summary>
    private const float SHARPNESS = 0.6f;

    public GameContent()
    {
        var top = new DirectoryInfo(AppContext.BaseDirectory);
        while (!Directory.Exists(Path.Combine(top.FullName, "content")))
            top = top.Parent!;
        Top = top.FullName;
        var folder = Path.Combine(Top, "content/lumo");
        Art = ArtLibrary.Load(new(Path.Combine(folder, "art")), SHARPNESS, ArtLibrary.DefaultCache);
        Library = new(folder, Art, new AudioLibrary(folder, AudioLibrary.DefaultCache));
        Library.Readers.AddClasses(typeof(View.Levels.LevelUI).Assembly);
        Library.Readers.AddClasses(typeof(Managers.MainManager).Assembly);
    }

    /// <summary>The folder of the checkout.</summary>
    public string Top { get; }
    public ArtLibrary Art { get; }
    public ContentLibrary Library { get; }

    public void Dispose() => Art.Dispose();

    /// <summary>A piece of the interface, alive.</summary>
    public View<T> Show<T>(string template) where T : class => new(Library.Templates.Create(template));
}
