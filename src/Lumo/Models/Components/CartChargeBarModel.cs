/*
 * Reads the model's charge each frame and drives the bar's visibility, fill and colour from that
 * one value.
 */
using Lumo.Platform.Rendering;
using Lumo.Platform.Scenes;

namespace Lumo.Models.Components;

/// <summary>Shows how far a cart is charged, or whoever else has a "Charge".</summary>
public sealed class CartChargeBarModel : ModelComponent
{
    public SceneObject? chargeBarRoot;
    public SpriteRenderer? chargeBarRenderer;
    public CircleFillSpriteSetter? circleSetter;
    public Gradient? barGradient;

    public override void UpdateFrame(float deltaTime)
    {
        // A missing model counts as no charge, which hides the bar. Values above 1 are shown as
        // full.
        var charge = Math.Clamp(Model?.GetProperty<float>("Charge") ?? 0, 0, 1);
        chargeBarRoot?.Active = charge > 0;
        circleSetter?.fill = charge;
        if (barGradient is not null)
            chargeBarRenderer?.Color = barGradient.Evaluate(charge);
    }
}
