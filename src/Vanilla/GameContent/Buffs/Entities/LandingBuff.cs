/*
 * Waits until its entity is on the ground, then destroys the grid entities in conflict and removes
 * itself, so it works once.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Entities;

/// <summary>Crushes what stands where the entity lands.</summary>
public abstract class LandingBuff(string nsp, string name) : BuffDefinition(nsp, name)
{
    public override void PostUpdate(Buff buff)
    {
        base.PostUpdate(buff);
        if (buff.GetEntity() is not { IsOnGround: true } entity)
            return;
        entity.DestroyConflictGridEntities();
        buff.Remove();
    }
}
