/*
 * Each tick shows the piece at full damage and turns it by its horizontal speed, so a faster piece
 * spins faster and one at rest stops turning.
 */
namespace Lumo.Vanilla.GameContent.Effects;

/// <summary>Spins off and bounces away.</summary>
[AutoEntityBehaviourDefinition(VanillaEffectNames.brokenArmor)]
public class BrokenArmor(string nsp, string name) : EffectBehaviour(nsp, name)
{
    private const float BOUNCE = -0.4f;

    public override void Update(Entity entity)
    {
        base.Update(entity);
        entity.SetModelDamagePercent(1);
        entity.RenderRotation -= new Vector3(0, 0, entity.Velocity.X);
    }

    public override void PostContactGround(Entity entity, Vector3 velocity)
    {
        base.PostContactGround(entity, velocity);
        // The incoming fall speed is reversed and cut: landing at -10 gives +4. Above cloud there
        // is no bounce.
        if (!entity.IsAboveCloud())
            entity.Velocity = entity.Velocity with { Y = velocity.Y * BOUNCE };
    }
}
