namespace Lumo.Levels.Components;

/// <summary>A looping sound and who wants it.</summary>
public sealed class SerializableLoopSoundItem
{
    public NamespaceID? id;
    public long[]? entities;
}
