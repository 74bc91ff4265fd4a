/*
 * Holds the landing behaviour and two buffs that use it. LandingBuff waits for ground contact,
 * clears the grid entities in conflict and removes itself; the derived buffs give it registered
 * names.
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

[AutoBuffDefinition("clear_grid_on_land")]
public class ClearGridOnLandBuff(string nsp, string name) : LandingBuff(nsp, name);

[AutoBuffDefinition(VanillaBuffNames.Entity.destroyConflictGridEntitiesOnLand)]
public class DestroyConflictGridEntitiesOnLandBuff(string nsp, string name) : LandingBuff(nsp, name)
{
    public override void PostUpdate(Buff buff)
    {
        base.PostUpdate(buff);
        // The base class does nothing without an entity, so this keeps the buff from waiting for a
        // landing that can't come.
        if (buff.GetEntity() is null)
            buff.Remove();
    }
}
