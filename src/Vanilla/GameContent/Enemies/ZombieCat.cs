namespace Lumo.Vanilla.GameContent.Enemies;

/// <summary>Each of its lives may leave a wisp behind.</summary>
[AutoEntityBehaviourDefinition(VanillaEnemyNames.zombieCat)]
public class ZombieCat(string nsp, string name) : EntityBehaviourDefinition(nsp, name)
{
    public override void PostDeath(Entity entity, DeathInfo deathInfo)
    {
        base.PostDeath(entity, deathInfo);
        if (entity.ShouldTriggerDeathEffects(deathInfo) && (entity.Level.IsIZombie() || entity.RNG.Next(2) == 0))
            entity.SpawnWithParams(VanillaEnemyID.wispFly, entity.GetCenter());
    }
}

[AutoEntityBehaviourDefinition("zombie_cat/model")]
public class ZombieCat_ModelBehaviour(string nsp, string name) : EntityBehaviourDefinition(nsp, name)
{
    public override void Update(Entity entity)
    {
        base.Update(entity);
        entity.SetModelProperty("ReviveTimes", EnemySelfRevivalBehaviour.GetReviveTimes(entity));
    }
}
