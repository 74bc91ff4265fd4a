namespace Lumo.Vanilla.GameContent.Enemies;

/// <summary>Trickles as it falls, and leaves nothing behind.</summary>
[AutoEntityBehaviourDefinition(VanillaEnemyNames.soulsand)]
public class Soulsand(string nsp, string name) : EnemyBehaviour(nsp, name)
{
    protected override void UpdateLogic(Entity entity)
    {
        base.UpdateLogic(entity);
        if (entity.Velocity.Y != 0)
            entity.AddFragmentTickDamage(MathF.Abs(entity.Velocity.Y));
    }

    public override void PostDeath(Entity entity, DeathInfo deathInfo)
    {
        base.PostDeath(entity, deathInfo);
        entity.Remove();
    }
}
