/*
 * Carries the wanted looping sounds into a save, not which are playing.
 */
namespace Lumo.Levels.Components;

public sealed class SerializableSoundComponent : ISerializableLevelComponent
{
    public SerializableLoopSoundItem?[]? loopSounds;
}
