using Lumo.Platform.Art;
using Lumo.Platform.Scenes;
using Lumo.Platform.Sounds;
using Lumo.Platform.Templates;
using Lumo.View.Show;

namespace Lumo.Loader;

/// <summary>The first scene: a battle that plays itself.</summary>
internal static class Show
{
    public static SceneObject Create(string folder, ArtLibrary art, AudioLibrary sounds)
    {
        var content = new ContentLibrary(folder, art, sounds);
        content.Readers.AddClasses(typeof(Battle).Assembly);
        return content.Templates.Create("scenes/battle");
    }
}
