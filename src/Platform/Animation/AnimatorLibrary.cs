using Lumo.Platform.Documents;
using Lumo.Platform.Templates;

namespace Lumo.Platform.Animation;

/// <summary>Reads controllers and their clips from documents.</summary>
public sealed class AnimatorLibrary
{
    private readonly DocumentFolder documents;
    private readonly ContentReaders readers;
    private readonly Dictionary<string, AnimatorController?> controllers = [];

    /// <summary>Templates that share the readers may name controllers from now on.</summary>
    public AnimatorLibrary(DocumentFolder documents, ContentReaders readers)
    {
        this.documents = documents;
        this.readers = readers;
        readers.AddContent(Find);
    }

    /// <summary>What was wrong in the documents read so far.</summary>
    public IReadOnlyList<Mistake> Mistakes => documents.Mistakes;

    public IEnumerable<string> Names => documents.Names;

    /// <summary>A controller by name, "undead"; null where there is none or it cannot be read, which is logged once.</summary>
    public AnimatorController? Find(string name)
    {
        if (controllers.TryGetValue(name, out var controller))
            return controller;
        if (documents.Read(name) is { } root)
        {
            var source = new ControllerSource();
            source.Read(documents, root, name);
            controller = new ControllerReader(documents, readers, source).Read(name);
        }
        return controllers[name] = controller;
    }
}
