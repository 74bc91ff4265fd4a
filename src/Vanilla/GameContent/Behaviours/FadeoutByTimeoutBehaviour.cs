/*
 * Turns the entity's remaining Timeout into an alpha on each update and stores it in a white tint
 * multiplier, which the modifier registered by the constructor multiplies into the engine's tint.
 */
namespace Lumo.Vanilla.GameContent.Behaviours;

/// <summary>Fades at the end of its life.</summary>
[AutoEntityBehaviourDefinition("fadeout_by_timeout")]
public class FadeoutByTimeoutBehaviour : EntityBehaviourDefinition
{
    public static readonly VanillaEntityPropertyMeta<float> PROP_FADE_TIMEOUT = new("fade_timeout", 0.5f);
    public static readonly VanillaEntityPropertyMeta<Color> PROP_TINT_MULTIPLIER = new("tint_multiplier", Color.White);
    public static readonly VanillaEntityPropertyMeta<float> PROP_ALPHA_MAX = new("alpha_max", 1f);
    public static readonly VanillaEntityPropertyMeta<float> PROP_ALPHA_MIN = new("alpha_min");

    public FadeoutByTimeoutBehaviour(string nsp, string name) : base(nsp, name) =>
        AddModifier(ColorModifier.Multiply(EngineEntityProps.TINT, PROP_TINT_MULTIPLIER, 0));

    public override void Update(Entity entity)
    {
        base.Update(entity);
        var max = entity.GetBehaviourField(PROP_ALPHA_MAX);
        var min = entity.GetBehaviourField(PROP_ALPHA_MIN);
        var fadeTime = entity.GetBehaviourField(PROP_FADE_TIMEOUT);
        // With the defaults, 0.25 s left gives 0.25 / 0.5 = 0.5, and 2 s left gives 4, clamped to
        // 1. A negative Timeout or a fade time of zero takes max, which also avoids dividing by
        // zero.
        var alpha = entity.Timeout >= 0 && fadeTime > 0
            ? Math.Clamp(min + Ticks.ToSeconds(entity.Timeout) / fadeTime * (max - min), 0, 1)
            : max;
        entity.SetBehaviourField(PROP_TINT_MULTIPLIER, new Color(1, 1, 1, alpha));
    }
}
