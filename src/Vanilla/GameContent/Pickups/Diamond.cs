/*
 * Plays a chime through the level when the entity is initialised, and changes nothing else.
 */
namespace Lumo.Vanilla.GameContent.Pickups;

/// <summary>Nobody should miss it.</summary>
[AutoEntityBehaviourDefinition(VanillaPickupNames.diamond)]
public class Diamond(string nsp, string name) : EntityBehaviourDefinition(nsp, name)
{
    public override void Init(Entity entity)
    {
        base.Init(entity);
        entity.Level.PlaySound(VanillaSoundID.chime);
    }
}
