/*
 * Hands the fire state worked out by the base class to the arrow's animation as an integer.
 */
namespace Lumo.Vanilla.GameContent.Projectiles;

[AutoEntityBehaviourDefinition("hellfire_ignited_arrow")]
public class HellfireIgnitedArrowBehaviour(string nsp, string name) : IgnitedProjectile(nsp, name)
{
    protected override void ShowIgnited(Entity entity, int state) => entity.SetAnimationInt("Ignited", state);
}
