namespace Lumo.Vanilla.GameContent.Obstacles;

/// <summary>The base of all obstacles: they blink when hit, and break with their sound.</summary>
public abstract class ObstacleBehaviour(string nsp, string name) : EntityBehaviourDefinition(nsp, name)
{
    public override void PostTakeDamage(DamageOutput result)
    {
        base.PostTakeDamage(result);
        result.BlinkBody();
    }

    public override void PostDeath(Entity entity, DeathInfo deathInfo)
    {
        base.PostDeath(entity, deathInfo);
        if (entity.WillRemoveOnDeath(deathInfo))
            entity.Remove();
        else
            entity.PlayDeathSound();
    }
}
