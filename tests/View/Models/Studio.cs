using Lumo.Catalogue;
using Lumo.Managers;
using Lumo.Platform.Animation;
using Lumo.Platform.Documents;
using Lumo.Platform.Graphics;
using Lumo.Platform.Rendering;
using Lumo.Platform.Scenes;
using Lumo.Platform.Templates;

namespace Lumo.View.Tests.Models;

/// <summary>A lawn on which models of the test's own templates stand.</summary>
internal sealed class Studio : IModelFactory
{
    // Parts of models ask it where things lie, and which pictures the player wants to see.
    private static readonly MainManager main = new SceneTree().AddRoot("Main").Add(new MainManager(new ContentCatalogue(), string.Empty));

    private readonly DocumentFolder templates = new();
    private readonly DocumentFolder animations = new();
    private readonly TemplateLibrary library;

    public Studio(params (string Name, string Xml)[] models)
    {
        Assert.False(main.IsDestroyed);
        var readers = new ContentReaders();
        readers.AddClasses(typeof(Model).Assembly);
        readers.AddClasses(typeof(Lumo.Models.ModelFactory).Assembly);
        readers.AddClasses(typeof(Studio).Assembly);
        readers.AddContent(id => new Sprite(id, null, new(0, 0, 128, 64), new(0.5f, 0.5f)));
        animations.Add("swing", """
            <animator floats="Speed=1" triggers="Turn">
              <clip name="left" length="1" loop="true"><arm turn="0, 90, 0" /></clip>
              <clip name="right" length="2" loop="true"><arm turn="0, -90, 0" /></clip>
              <state name="left"><to state="right" when="Turn" over="0.5" /></state>
              <state name="right" />
            </animator>
            """);
        animations.Add("flow", """
            <animator floats="WarpSpeed=1"><clip name="flow" length="1" loop="true" /></animator>
            """);
        _ = new AnimatorLibrary(animations, readers);
        library = new TemplateLibrary(templates, readers);
        foreach (var (name, xml) in models)
            templates.Add(name, xml);
    }

    public SceneObject Lawn { get; } = new SceneTree().AddRoot("lawn");

    public T Build<T>(string name, int seed = 1) where T : Model
    {
        ModelFactories.SetFactory(this);
        var model = (T)CreateModel(new NamespaceID("test", name), null, Lawn, seed)!;
        Assert.Empty(library.Mistakes);
        return model;
    }

    public Model? CreateModel(NamespaceID? id, Camera? camera, SceneObject parent, int seed)
    {
        if (id is null || !library.Names.Contains(id.Path))
            return null;
        var model = library.Create(id.Path, parent).Get<Model>()!;
        model.Init(id, camera, seed);
        return model;
    }
}
