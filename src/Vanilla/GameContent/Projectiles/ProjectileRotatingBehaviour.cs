/*
 * Turns the projectile in step with its horizontal speed: an X velocity of 4 gives -10 degrees an
 * update, and flying left reverses the spin.
 */
namespace Lumo.Vanilla.GameContent.Projectiles;

/// <summary>Spins as it flies.</summary>
[AutoEntityBehaviourDefinition("projectile_rotating")]
public class ProjectileRotatingBehaviour(string nsp, string name) : EntityBehaviourDefinition(nsp, name)
{
    private const float DEGREES_PER_UNIT = -2.5f;

    public override void Update(Entity entity)
    {
        base.Update(entity);
        entity.RenderRotation += new Vector3(0, 0, DEGREES_PER_UNIT * entity.Velocity.X);
    }
}
