/*
 * Destroys an ice bolt as soon as hellfire ignites it, cursed or not, leaving a puff of smoke and
 * a fizz.
 */
namespace Lumo.Vanilla.GameContent.Projectiles;

[AutoEntityBehaviourDefinition(VanillaProjectileNames.iceBolt)]
public class IceBolt(string nsp, string name) : EntityBehaviourDefinition(nsp, name), IHellfireIgniteBehaviour
{
    public void Ignite(Entity entity, Entity hellfire, bool cursed)
    {
        var param = new SpawnParams();
        // The smoke is given the bolt's scaled size, so a larger bolt leaves a larger puff.
        param.SetProperty(EngineEntityProps.SIZE, entity.GetScaledSize());
        entity.Spawn(VanillaEffectID.smoke, entity.Position, param);
        entity.Die();
        entity.PlaySound(VanillaSoundID.fizz);
    }
}
