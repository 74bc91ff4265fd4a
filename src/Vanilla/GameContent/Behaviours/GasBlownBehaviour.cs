/*
 * Answers the wind by passing the entity to GasBehaviour.Disappear; what blew it plays no part.
 */
namespace Lumo.Vanilla.GameContent.Behaviours;

/// <summary>The wind carries gas away.</summary>
[AutoEntityBehaviourDefinition("gas_blown")]
public class GasBlownBehaviour(string nsp, string name) : EntityBehaviourDefinition(nsp, name), IBeBlownBehaviour
{
    public void BeBlown(Entity entity, Entity source) => GasBehaviour.Disappear(entity);
}
