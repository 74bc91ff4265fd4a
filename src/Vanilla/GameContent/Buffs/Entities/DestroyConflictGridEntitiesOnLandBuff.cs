/*
 * Adds to LandingBuff that the buff also removes itself once it has no entity left to land.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Entities;

[AutoBuffDefinition(VanillaBuffNames.Entity.destroyConflictGridEntitiesOnLand)]
public class DestroyConflictGridEntitiesOnLandBuff(string nsp, string name) : LandingBuff(nsp, name)
{
    public override void PostUpdate(Buff buff)
    {
        base.PostUpdate(buff);
        if (buff.GetEntity() is null)
            buff.Remove();
    }
}
