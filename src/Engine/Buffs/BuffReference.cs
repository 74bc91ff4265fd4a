namespace Lumo.Engine.Buffs;

/// <summary>Names a buff by values that saves keep.</summary>
public abstract class BuffReference
{
    public long buffId;

    protected BuffReference() { }
    protected BuffReference(long buffId) => this.buffId = buffId;

    public abstract IBuffTarget? GetTarget(LevelEngine level);

    /// <summary>Null when the target or the buff is gone.</summary>
    public Buff? GetBuff(LevelEngine level) => GetTarget(level)?.GetBuff(buffId);
}
