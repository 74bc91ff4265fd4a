/*
 * Passes the ignition state on to the model, which shows it through its IgniteState property.
 */
namespace Lumo.Vanilla.GameContent.Projectiles;

[AutoEntityBehaviourDefinition(VanillaProjectileNames.woodenBall)]
public class WoodenBall(string nsp, string name) : IgnitedProjectile(nsp, name)
{
    protected override void ShowIgnited(Entity entity, int state) => entity.SetModelProperty("IgniteState", state);
}
