using Lumo.Platform.Art;
using Lumo.Platform.Sounds;
using Lumo.Platform.Templates;

namespace Lumo.Bench.Frames;

/// <summary>The game's own pictures and templates.</summary>
internal static class GameContent
{
    private const string FOLDER = "content/lumo";

    /// <summary>The drawings for a picture of that height.</summary>
    public static ArtLibrary LoadArt(int height) => ArtLibrary.Load(new($"{FOLDER}/art"), height / 600f, ArtLibrary.DefaultCache);

    public static TemplateLibrary LoadTemplates(ArtLibrary art) => Load(art).Templates;

    public static ContentLibrary Load(ArtLibrary art)
    {
        var content = new ContentLibrary(FOLDER, art, new AudioLibrary(FOLDER, AudioLibrary.DefaultCache));
        content.Readers.AddClasses(typeof(View.Levels.LevelUI).Assembly);
        content.Readers.AddClasses(typeof(Managers.MainManager).Assembly);
        return content;
    }
}
