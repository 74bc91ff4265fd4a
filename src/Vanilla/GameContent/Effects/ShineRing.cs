/*
 * Copies its parent's centre, light colour and light range in every Update, and removes itself
 * once the parent is gone or no longer a light source.
 */
namespace Lumo.Vanilla.GameContent.Effects;

/// <summary>Shows how far a light reaches.</summary>
[AutoEntityBehaviourDefinition(VanillaEffectNames.shineRing)]
public class ShineRing(string nsp, string name) : EffectBehaviour(nsp, name)
{
    private const float ALPHA = 0.3f;
    private const float MODEL_RADIUS = 100;

    public override void Update(Entity entity)
    {
        base.Update(entity);
        if (!entity.HasLivingParent() || entity.Parent is not { } parent || !parent.IsLightSource())
        {
            entity.Remove();
            return;
        }

        var color = parent.GetLightColor();
        var range = parent.GetLightRange();
        entity.SetCenter(parent.GetCenter());
        entity.SetTint(color with { A = color.A * ALPHA });
        // A range of 250 gives a scale of 2.5. Height uses range.Z too, so range.Y has no effect.
        entity.SetDisplayScale(new Vector3(range.X, range.Z, range.Z) / MODEL_RADIUS);
    }
}
