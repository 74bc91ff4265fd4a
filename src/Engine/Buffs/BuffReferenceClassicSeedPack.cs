namespace Lumo.Engine.Buffs;

/// <summary>A buff on a seed pack in a slot.</summary>
public class BuffReferenceClassicSeedPack : BuffReferenceSeedPack
{
    public BuffReferenceClassicSeedPack() { }
    public BuffReferenceClassicSeedPack(long seedID, long buffId) : base(seedID, buffId) { }

    public override IBuffTarget? GetTarget(LevelEngine level) => level.GetSeedPackByID(seedID);
}
