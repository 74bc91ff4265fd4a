using Lumo.Platform.Scenes;
using Lumo.Platform.Sounds;

namespace Lumo.Look;

/// <summary>Hears each sound once. No sound card pulls the samples here, so it does, and they end in their time.</summary>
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

    /// <summary>The sounds that go on until somebody stops them.</summary>
    public string TellLoops() => string.Join(' ', sounds.GetAllInChildren<AudioSource>().Where(static sound => sound.Loop && sound.Object.Name.Contains(':'))
        .Select(static sound => FormattableString.Invariant($"{sound.Object.Name} {sound.Volume:0.00}")));

    protected override void OnFrame(float deltaTime)
    {
        AudioMixer.Main.Render(new float[(int)(deltaTime * AudioClip.RATE) * 2]);
        foreach (var sound in sounds.Children)
        {
            if (sound.Name.Contains(':') && known.Add(sound))
                heard.Add(sound.Name);
        }
    }
}
