/*
 * Derives an alpha from the remaining Timeout and writes it on each tick to two fields, which the
 * modifiers multiply into the tint and the shadow. It does not change Timeout or remove the
 * pickup.
 */
namespace Lumo.Vanilla.GameContent.Pickups;

/// <summary>Fades a pickup out in the last moments of its time.</summary>
[AutoEntityBehaviourDefinition("pickup_vanish")]
public class PickupVanishBehaviour : EntityBehaviourDefinition
{
    public static readonly VanillaEntityPropertyMeta<Color> PROP_TINT_MULT = new("tint_mult", Color.White);
    public static readonly VanillaEntityPropertyMeta<float> PROP_SHADOW_ALPHA = new("shadow_alpha", 1f);

    private const int VANISH_TIME = 15;

    public PickupVanishBehaviour(string nsp, string name) : base(nsp, name)
    {
        AddModifier(ColorModifier.Multiply(EngineEntityProps.TINT, PROP_TINT_MULT, 0));
        AddModifier(new FloatModifier(LogicEntityProps.SHADOW_ALPHA, NumberOperator.Multiply, PROP_SHADOW_ALPHA, 0));
    }

    public override void Update(Entity entity)
    {
        base.Update(entity);
        var alpha = 1f;
        // Negative timeouts are left out, so a pickup without expiry stays opaque. At 14 the alpha
        // is 14/15, at 3 it is 0.2 and at 0 it is gone.
        if (!entity.IsCollected() && !entity.IsImportantPickup() && entity.Timeout is >= 0 and < VANISH_TIME)
        {
            entity.Velocity = Vector3.Zero;
            alpha = entity.Timeout / (float)VANISH_TIME;
        }

        // Written even when the alpha is 1, so a pickup collected in the middle of its fade
        // becomes fully visible again.
        SetTintMultiplier(entity, GetTintMultiplier(entity) with { A = alpha });
        SetShadowAlpha(entity, alpha);
    }

    public static Color GetTintMultiplier(Entity entity) => entity.GetBehaviourField(PROP_TINT_MULT);
    public static void SetTintMultiplier(Entity entity, Color value) => entity.SetBehaviourField(PROP_TINT_MULT, value);
    public static float GetShadowAlpha(Entity entity) => entity.GetBehaviourField(PROP_SHADOW_ALPHA);
    public static void SetShadowAlpha(Entity entity, float value) => entity.SetBehaviourField(PROP_SHADOW_ALPHA, value);
}
