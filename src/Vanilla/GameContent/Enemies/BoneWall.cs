/*
 * Plays a sound when built and, on death, leaves bone particles and is removed straight away.
 */
namespace Lumo.Vanilla.GameContent.Enemies;

/// <summary>Crumbles at once.</summary>
[AutoEntityBehaviourDefinition(VanillaEnemyNames.boneWall)]
public class BoneWall(string nsp, string name) : AIEntityBehaviour(nsp, name)
{
    public override void Init(Entity entity)
    {
        base.Init(entity);
        entity.PlaySound(VanillaSoundID.boneWallBuild);
    }

    public override void PostDeath(Entity entity, DeathInfo deathInfo)
    {
        base.PostDeath(entity, deathInfo);
        // Such a death removes the wall by itself, so neither particles nor a second removal
        // follow.
        if (entity.WillRemoveOnDeath(deathInfo))
            return;
        entity.Spawn(VanillaEffectID.boneParticles, entity.GetCenter());
        entity.Remove();
    }
}
