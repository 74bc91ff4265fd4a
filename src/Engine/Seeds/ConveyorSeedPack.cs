namespace Lumo.Engine.Seeds;

/// <summary>A card of the conveyor, used once.</summary>
public class ConveyorSeedPack(LevelEngine level, SeedDefinition definition, long id) : SeedPack(level, definition, id)
{
    /// <summary>The pack's place on the belt; -1 when it has left it.</summary>
    public int GetIndex() => Level.GetConveyorSeedPackIndex(this);
    public override bool Exists() => GetIndex() >= 0;
    public override BuffReference GetBuffReference(Buff buff) => new BuffReferenceConveyorSeedPack(ID, buff.ID);

    public SerializableConveyorSeedPack ToSerializable()
    {
        var seri = new SerializableConveyorSeedPack();
        SaveToSerializable(seri);
        return seri;
    }

    /// <summary>Null when there is no such card any more.</summary>
    public static ConveyorSeedPack? CreateFromSerializable(SerializableConveyorSeedPack seri, LevelEngine level)
    {
        if (level.Content.GetSeedDefinition(seri.seedID) is not { } definition)
            return null;
        var pack = new ConveyorSeedPack(level, definition, seri.id);
        pack.InitFromSerializable(seri);
        return pack;
    }

    public override string ToString() => $"ConveyorSeedPack_{Definition.GetID()}";
}
