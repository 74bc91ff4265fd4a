/*
 * Finds the entity through the level by its identifier; the base class then looks up buffId among
 * its buffs.
 */
namespace Lumo.Engine.Buffs;

/// <summary>A buff on an entity.</summary>
public class BuffReferenceEntity : BuffReference
{
    public long entityID;

    public BuffReferenceEntity() { }
    public BuffReferenceEntity(long entityID, long buffId) : base(buffId) => this.entityID = entityID;

    public override IBuffTarget? GetTarget(LevelEngine level) => level.FindEntityByID(entityID);
}
