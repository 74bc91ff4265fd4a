namespace Lumo.Engine.Seeds;

/// <summary>A saved card of a seed slot.</summary>
public class SerializableClassicSeedPack : SerializableSeedPack;
