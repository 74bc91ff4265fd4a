namespace Lumo.Vanilla.Levels;

public sealed class SerializableLightComponent : ISerializableLevelComponent
{
    public SerializableLightSourceInfo[]? lightSources;
    /// <summary>Somebody came since the last rebuild, so the next tick has one.</summary>
    public bool lightDirty;
}
