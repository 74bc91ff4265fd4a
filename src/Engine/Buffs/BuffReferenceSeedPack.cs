namespace Lumo.Engine.Buffs;

/// <summary>A buff on a seed pack.</summary>
public abstract class BuffReferenceSeedPack : BuffReference
{
    public long seedID;

    protected BuffReferenceSeedPack() { }
    protected BuffReferenceSeedPack(long seedID, long buffId) : base(buffId) => this.seedID = seedID;
}
