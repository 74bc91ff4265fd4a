/*
 * Unlocks the railgun in the global saves when a charged TNT kills this zombie.
 */
namespace Lumo.Vanilla.GameContent.Enemies;

[AutoEntityBehaviourDefinition(VanillaEnemyNames.cannoneerZombie)]
public class CannoneerZombie(string nsp, string name) : AIEntityBehaviour(nsp, name)
{
    public override void PostDeath(Entity entity, DeathInfo deathInfo)
    {
        base.PostDeath(entity, deathInfo);
        // The tests guard one another in order: IsCharged is asked of a TNT alone.
        if (deathInfo.Source is EntitySourceReference source
            && source.GetEntity(entity.Level) is { } killer
            && killer.IsEntityOf(VanillaContraptionID.tnt)
            && TNT.IsCharged(killer))
            Global.Saves.Unlock(VanillaUnlockID.railgun);
    }
}
