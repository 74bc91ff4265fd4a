using Lumo.Platform.Scenes;

namespace Lumo.Look;

/// <summary>Hears each sound once.</summary>
internal sealed class Ear : Component
{
    public required SceneObject sounds;
    private readonly HashSet<SceneObject> known = [];
    private readonly List<string> heard = [];

    public string Tell()
    {
        var all = string.Join(' ', heard);
        heard.Clear();
        return all;
    }

    protected override void OnFrame(float deltaTime)
    {
        foreach (var sound in sounds.Children)
        {
            if (sound.Name.Contains(':') && known.Add(sound))
                heard.Add(sound.Name);
        }
    }
}
