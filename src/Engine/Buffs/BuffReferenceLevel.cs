/*
 * Stores no identifier of a target, since the level passed in is the target.
 */
namespace Lumo.Engine.Buffs;

/// <summary>A buff on the level.</summary>
public class BuffReferenceLevel : BuffReference
{
    public BuffReferenceLevel() { }
    public BuffReferenceLevel(long buffId) : base(buffId) { }

    public override IBuffTarget GetTarget(LevelEngine level) => level;
}
