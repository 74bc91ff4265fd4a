/*
 * Fades a sky in and out through the alpha of a stored tint multiplier, which a modifier applies
 * to the entity's tint. NightAura reads the resulting tint and darkens the level's background by
 * the same amount, so sky and light change together.
 */
namespace Lumo.Vanilla.GameContent.Effects;

/// <summary>A night sky that comes with the battle and goes with it.</summary>
[AutoEntityBehaviourDefinition("sky_background")]
public class SkyBackground : EntityBehaviourDefinition
{
    /// <summary>
    /// Starts at alpha 0, so the sky is invisible until Update fades it in.
    /// </summary>
    public static readonly VanillaEntityPropertyMeta<Color> PROP_TINT_MULTIPLIER = new("tint_multiplier", new Color(1, 1, 1, 0));
    public static readonly VanillaEntityPropertyMeta<float> PROP_FADE_IN_SPEED = new("fade_in_speed", 1f);
    /// <summary>
    /// Negative because Update adds the speed in both directions.
    /// </summary>
    public static readonly VanillaEntityPropertyMeta<float> PROP_FADE_OUT_SPEED = new("fade_out_speed", -1f);

    private const int FADE_OUT_TIMEOUT = 30;

    public SkyBackground(string nsp, string name) : base(nsp, name)
    {
        AddModifier(ColorModifier.Multiply(EngineEntityProps.TINT, PROP_TINT_MULTIPLIER, 0));
        AddAura(new NightAura());
    }

    public override void Update(Entity entity)
    {
        base.Update(entity);
        var level = entity.Level;
        // A negative timeout counts as no end. Otherwise the last 30 ticks fade out, as does a
        // game that is over or not yet started.
        var appears = (entity.Timeout >= FADE_OUT_TIMEOUT || entity.Timeout < 0) && !level.IsGameOver() && level.IsGameStarted();
        var speed = entity.GetBehaviourField(appears ? PROP_FADE_IN_SPEED : PROP_FADE_OUT_SPEED);
        var tint = entity.GetBehaviourField(PROP_TINT_MULTIPLIER);
        entity.SetBehaviourField(PROP_TINT_MULTIPLIER, (tint with { A = Math.Clamp(tint.A + Ticks.FromPerSecond(speed), 0, 1) }).Rounded);
    }

    public class NightAura() : AuraEffectDefinition(VanillaBuffID.Level.spiritUniverseNight)
    {
        public override void GetAuraTargets(AuraEffect auraEffect, List<IBuffTarget> results)
        {
            if (auraEffect.Source.GetEntity() is { } sky)
                results.Add(sky.Level);
        }

        public override void UpdateTargetBuff(AuraEffect effect, IBuffTarget target, Buff buff)
        {
            base.UpdateTargetBuff(effect, target, buff);
            // Without a living sky the buff keeps its last multiplier.
            if (effect.Source.GetEntity() is not { } sky || !sky.ExistsAndAlive())
                return;
            // An alpha of 0.25 leaves 0.75 of the light; a full sky leaves none.
            var light = 1 - Math.Clamp(sky.GetTint().A, 0, 1);
            SpiritUniverseNightBuff.SetBackgroundLightMultiplier(buff, new Color(light, light, light, 1));
        }
    }
}
