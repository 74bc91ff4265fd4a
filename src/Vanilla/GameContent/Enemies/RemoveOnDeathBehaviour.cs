/*
 * Removes an entity from the level in its death callback, once the base class has handled the
 * death.
 */
namespace Lumo.Vanilla.GameContent.Enemies;

[AutoEntityBehaviourDefinition("remove_on_death")]
public class RemoveOnDeathBehaviour(string nsp, string name) : EntityBehaviourDefinition(nsp, name)
{
    public override void PostDeath(Entity entity, DeathInfo deathInfo)
    {
        base.PostDeath(entity, deathInfo);
        entity.Remove();
    }
}
