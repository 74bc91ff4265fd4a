namespace Lumo.Engine.Seeds;

/// <summary>A saved card of the conveyor.</summary>
public class SerializableConveyorSeedPack : SerializableSeedPack;
