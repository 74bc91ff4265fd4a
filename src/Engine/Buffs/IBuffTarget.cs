namespace Lumo.Engine.Buffs;

/// <summary>Carries buffs: the level, its entities, armors, seed packs and lawn cells. <see cref="BuffTargetExt"/> has what to do with it.</summary>
public interface IBuffTarget : ILevelObject
{
    BuffList Buffs { get; }

    /// <summary>Names one of its buffs so that it is found again after saving and loading.</summary>
    BuffReference GetBuffReference(Buff buff);
}
