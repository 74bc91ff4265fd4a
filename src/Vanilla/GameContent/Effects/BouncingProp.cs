/*
 * Reverses the landing speed at 40 percent and leaves the sideways speed alone: a fall at -10
 * rises at 4. Above cloud nothing is changed.
 */
namespace Lumo.Vanilla.GameContent.Effects;

/// <summary>Something dropped, which bounces where there is ground.</summary>
public abstract class BouncingProp(string nsp, string name) : EffectBehaviour(nsp, name)
{
    private const float BOUNCE = -0.4f;

    public override void PostContactGround(Entity entity, Vector3 velocity)
    {
        base.PostContactGround(entity, velocity);
        if (!entity.IsAboveCloud())
            entity.Velocity = entity.Velocity with { Y = velocity.Y * BOUNCE };
    }
}
