using Lumo.Platform.Animation;
using Lumo.Platform.Art;
using Lumo.Platform.Documents;
using Lumo.Platform.Sounds;

namespace Lumo.Platform.Templates;

/// <summary>The templates and animations of a content folder, which may name its pictures and sounds and each other.</summary>
public sealed class ContentLibrary
{
    public ContentLibrary(string folder, ArtLibrary art, AudioLibrary sounds)
    {
        Readers.AddContent(art.Find, art.StandIn);
        Readers.AddContent<AudioClip>(sounds.Find);
        Animators = new(new(Path.Combine(folder, "animations")), Readers);
        Templates = new(new(Path.Combine(folder, "templates")), Readers);
    }

    /// <summary>Here other assemblies add their components, and kinds of content of their own.</summary>
    public ContentReaders Readers { get; } = new();

    public AnimatorLibrary Animators { get; }
    public TemplateLibrary Templates { get; }

    /// <summary>Reads everything that there is, and says what is wrong with it.</summary>
    public IReadOnlyList<Mistake> Check()
    {
        foreach (var name in Animators.Names)
            Animators.Find(name);
        foreach (var name in Templates.Names)
            Templates.Find(name);
        return [.. Animators.Mistakes, .. Templates.Mistakes];
    }
}
