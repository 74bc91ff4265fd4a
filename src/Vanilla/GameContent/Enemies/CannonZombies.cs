/*
 * Covers both ends of a cannon: the gunner, whose death may unlock the railgun, and the zombie it
 * fires, which flies low and loses its shadow in death.
 */
namespace Lumo.Vanilla.GameContent.Enemies;

[AutoEntityBehaviourDefinition(VanillaEnemyNames.cannoneerZombie)]
public class CannoneerZombie(string nsp, string name) : AIEntityBehaviour(nsp, name)
{
    public override void PostDeath(Entity entity, DeathInfo deathInfo)
    {
        base.PostDeath(entity, deathInfo);
        // The killer must still be found in the level and be a TNT that is charged; otherwise
        // nothing is unlocked.
        if (deathInfo.Source is EntitySourceReference source
            && source.GetEntity(entity.Level) is { } killer
            && killer.IsEntityOf(VanillaContraptionID.tnt)
            && TNT.IsCharged(killer))
            Global.Saves.Unlock(VanillaUnlockID.railgun);
    }
}

/// <summary>What the cannon fires.</summary>
[AutoEntityBehaviourDefinition(VanillaEnemyNames.cannonballZombie)]
public class CannonballZombie(string nsp, string name) : AIEntityBehaviour(nsp, name)
{
    private const float FLY_HEIGHT = 20;

    public override void Init(Entity entity)
    {
        base.Init(entity);
        FlyBuff.AddToEntity(entity, FLY_HEIGHT);
    }

    protected override void UpdateLogic(Entity entity)
    {
        base.UpdateLogic(entity);
        // Set anew per update, so the shadow follows IsDead both ways.
        entity.SetShadowHidden(entity.IsDead);
    }
}
