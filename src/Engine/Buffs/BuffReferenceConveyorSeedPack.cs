namespace Lumo.Engine.Buffs;

/// <summary>A buff on a seed pack on the conveyor.</summary>
public class BuffReferenceConveyorSeedPack : BuffReferenceSeedPack
{
    public BuffReferenceConveyorSeedPack() { }
    public BuffReferenceConveyorSeedPack(long seedID, long buffId) : base(seedID, buffId) { }

    public override IBuffTarget? GetTarget(LevelEngine level) => level.GetConveyorSeedPackByID(seedID);
}
