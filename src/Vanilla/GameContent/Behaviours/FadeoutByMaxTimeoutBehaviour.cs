/*
 * Multiplies the entity's tint by an alpha that follows the share of its timeout still left, from
 * alpha_max when full to alpha_min at zero.
 */
namespace Lumo.Vanilla.GameContent.Behaviours;

/// <summary>Fades evenly over its whole life.</summary>
[AutoEntityBehaviourDefinition("fadeout_by_max_timeout")]
public class FadeoutByMaxTimeoutBehaviour : EntityBehaviourDefinition
{
    public static readonly VanillaEntityPropertyMeta<Color> PROP_TINT_MULTIPLIER = new("tint_multiplier", Color.White);
    public static readonly VanillaEntityPropertyMeta<float> PROP_ALPHA_MAX = new("alpha_max", 1f);
    public static readonly VanillaEntityPropertyMeta<float> PROP_ALPHA_MIN = new("alpha_min");

    public FadeoutByMaxTimeoutBehaviour(string nsp, string name) : base(nsp, name) =>
        AddModifier(ColorModifier.Multiply(EngineEntityProps.TINT, PROP_TINT_MULTIPLIER, 0));

    public override void Update(Entity entity)
    {
        base.Update(entity);
        var max = entity.GetBehaviourField(PROP_ALPHA_MAX);
        var min = entity.GetBehaviourField(PROP_ALPHA_MIN);
        // With limits of 1 and 0, 30 left out of 120 gives 0.25. A negative timeout or a maximum
        // of zero keeps alpha_max, which also avoids a division by zero.
        var alpha = entity.Timeout >= 0 && entity.GetMaxTimeout() > 0
            ? Math.Clamp(min + (max - min) * entity.Timeout / entity.GetMaxTimeout(), 0, 1)
            : max;
        // The colour channels stay at 1, so only the transparency changes.
        entity.SetBehaviourField(PROP_TINT_MULTIPLIER, new Color(1, 1, 1, alpha));
    }
}
