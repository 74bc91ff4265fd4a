using System.Xml.Linq;
using Lumo.Platform.Documents;
using Lumo.Platform.Graphics;
using Lumo.Platform.Rendering;
using Lumo.Platform.Scenes;

namespace Lumo.Platform.Templates;

/// <summary>
/// Reads scenes, pages, models and effects from documents. A template is a sleeping object: copy it to get one that lives.
/// </summary>
public sealed class TemplateLibrary(DocumentFolder documents, ContentReaders readers)
{
    private readonly Dictionary<string, SceneObject?> templates = [];
    private readonly HashSet<string> reading = [];

    // Behind the title screen, templates are read by several threads.
    private readonly Lock gate = new();

    /// <summary>What was wrong in the templates read so far.</summary>
    public IReadOnlyList<Mistake> Mistakes => documents.Mistakes;

    /// <summary>The names of all templates, read or not.</summary>
    public IEnumerable<string> Names => documents.Names;

    internal ContentReaders Readers => readers;

    /// <summary>A template by name, "models/undead"; null where there is none or it cannot be read, which is logged once.</summary>
    public SceneObject? Find(string name) => Find(name, null);

    /// <summary>Makes an object from a template. One that is missing shows as a stand-in.</summary>
    public SceneObject Create(string name, SceneObject? parent = null) => (Find(name) ?? MakeStandIn(name)).Copy(parent);

    internal SceneObject? Find(string name, XObject? from)
    {
        using var _ = gate.EnterScope();
        if (templates.TryGetValue(name, out var template))
        {
            // Told again for each place that asks for what is not there.
            if (template is null && from is not null)
                documents.Read(name, from);
            return template;
        }
        if (!reading.Add(name))
        {
            if (from is not null)
                documents.Report(from, $"\"{name}\" needs itself");
            return null;
        }
        template = documents.Read(name, from) is { } root ? new TemplateReader(this, documents).Read(root) : null;
        reading.Remove(name);
        return templates[name] = template;
    }

    internal SceneObject MakeStandIn(string name)
    {
        var thing = new SceneObject(name);
        thing.Add(new SpriteRenderer { Sprite = readers.GetStandIn<Sprite>() });
        return thing;
    }
}
