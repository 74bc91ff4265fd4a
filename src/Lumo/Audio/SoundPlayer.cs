using Lumo.Platform.Scenes;

namespace Lumo.Audio;

/// <summary>Lets animations and buttons play sounds.</summary>
public sealed class SoundPlayer : GameComponent
{
    public NamespaceID? soundID;
    public float pitch = 1;

    public void Play2D() => Play2D(soundID);
    public void Play2D(NamespaceID? id) => Main.SoundManager.Play2D(id, pitch);

    /// <param name="text">The identifier of a sound, such as "hit".</param>
    public void PlaySound2D(string text) => Play2D(NamespaceID.Parse(text, Main.BuiltinNamespace));
}
