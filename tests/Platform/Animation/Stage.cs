using Lumo.Platform.Animation;
using Lumo.Platform.Documents;
using Lumo.Platform.Scenes;
using Lumo.Platform.Templates;

namespace Lumo.Platform.Tests.Animation;

/// <summary>A figure with a body, a head and an arm, and room for an animator's document.</summary>
internal sealed class Stage
{
    private readonly DocumentFolder documents = new();

    public Stage()
    {
        var readers = new ContentReaders();
        readers.AddClasses(typeof(Stage).Assembly);
        Library = new AnimatorLibrary(documents, readers);
    }

    public SceneTree Tree { get; } = new();
    public AnimatorLibrary Library { get; }

    public void Add(string name, string xml) => documents.Add(name, xml);

    public Animator Play(string xml)
    {
        Add("test", xml);
        return Play();
    }

    /// <summary>A new figure, driven by hand.</summary>
    public Animator Play()
    {
        var figure = new SceneObject("figure");
        var body = new SceneObject("body", figure) { LocalPosition = new(1, 2, 3) };
        body.Add<Face>();
        new SceneObject("head", body) { LocalPosition = new(0, 1, 0), LocalScale = new(2, 2, 1) }.Add<Face>();
        new SceneObject("arm", body).LocalAngles = new(0, 0, 10);
        figure.Add<Face>();
        var animator = figure.Add(new Animator { Controller = Library.Find("test"), Enabled = false });
        Tree.AddRoot(figure);
        Assert.Empty(Library.Mistakes);
        animator.Update(0);
        return animator;
    }

    public static SceneObject Part(Animator animator, string name) => animator.Object.Find(name)!;
    public static float HeadY(Animator animator) => Part(animator, "head").LocalPosition.Y;
}

internal sealed class Face : Component
{
    public Color Color { get; set; } = Color.White;
    public int Index { get; set; } = 7;
    public float Blush = 0.5f;
    public string Mood = "calm";

    [NotAuthored]
    public List<string> Heard { get; } = [];

    public void Say(string word) => Heard.Add(word);
    public void Blink() => Heard.Add("blink");
}

internal sealed class EndWithState : StateBehaviour
{
    public override void OnExit(Animator animator) => animator.Object.Destroy();
}
