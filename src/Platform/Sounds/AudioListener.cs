using Lumo.Platform.Scenes;

namespace Lumo.Platform.Sounds;

/// <summary>The ear of the scene: sounds with a place are heard from where it is.</summary>
public sealed class AudioListener : Component
{
    private static AudioListener? current;

    /// <summary>While it listens, everything sounds as if from behind a wall.</summary>
    public bool Muffled { get; set; }

    /// <summary>Where sounds are heard from; the middle of the scene while nobody listens.</summary>
    internal static Vector3 Place => current?.Object.Position ?? Vector3.Zero;

    protected override void OnEnable()
    {
        current = this;
        AudioMixer.Main.IsMuffled = Muffled;
    }

    protected override void OnDisable()
    {
        if (current != this)
            return;
        current = null;
        AudioMixer.Main.IsMuffled = false;
    }
}
