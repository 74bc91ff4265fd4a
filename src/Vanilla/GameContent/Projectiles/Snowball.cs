/*
 * Switches the snowball's model to its melted look when hellfire, cursed or not, ignites it.
 */
namespace Lumo.Vanilla.GameContent.Projectiles;

[AutoEntityBehaviourDefinition(VanillaProjectileNames.snowball)]
public class Snowball(string nsp, string name) : EntityBehaviourDefinition(nsp, name), IHellfireIgniteBehaviour
{
    public void Ignite(Entity entity, Entity hellfire, bool cursed) => entity.SetModelProperty("Melted", true);
}
