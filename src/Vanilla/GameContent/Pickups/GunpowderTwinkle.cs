/*
 * Turns the pickup's timeout into a red flash during its last 150 ticks and explodes it at the
 * end, unless it has been collected. Update writes the flash strength into a property, and the
 * modifier added in the constructor blends that colour over the entity.
 */
namespace Lumo.Vanilla.GameContent.Pickups;

/// <summary>Flashes ever faster, and then blows up among its own side.</summary>
[AutoEntityBehaviourDefinition("gunpowder_twinkle")]
public class GunpowderTwinkle : EntityBehaviourDefinition
{
    public static readonly VanillaEntityPropertyMeta<Color> PROP_COLOR_OFFSET = new("color_offset");

    private const int TWINKLE_TIME = 150;

    private static readonly DamageEffectList explosionEffects = new(
        VanillaDamageEffects.EXPLOSION, VanillaDamageEffects.DAMAGE_BODY_AFTER_ARMOR_BROKEN, VanillaDamageEffects.MUTE);

    /// <summary>
    /// The modifier reads PROP_COLOR_OFFSET, whose alpha sets how much red covers the colour below:
    /// 0 leaves it as it is, 1 replaces it.
    /// </summary>
    public GunpowderTwinkle(string nsp, string name) : base(nsp, name) => AddModifier(new ColorModifier(
        EngineEntityProps.COLOR_OFFSET, BlendOperator.SrcAlpha, BlendOperator.OneMinusSrcAlpha, PROP_COLOR_OFFSET, 0));

    public override void Update(Entity entity)
    {
        base.Update(entity);
        var strength = 0f;
        var collected = entity.IsCollected();
        if (!collected && entity.Timeout <= TWINKLE_TIME)
        {
            // Goes from 0 to 5 as the timeout runs down. Cubing it makes the flashes speed up:
            // halfway the cosine has reached about 15.6 radians, at the end 125, or some 20
            // flashes in all.
            var phase = 5 * (1 - entity.Timeout / (float)TWINKLE_TIME);
            strength = (1 - MathF.Cos(phase * phase * phase)) / 2;
        }

        // Written even at strength 0, so collecting the pickup in mid-flash clears the red.
        SetColorOffset(entity, new Color(1, 0, 0, strength));
        if (!collected && entity.Timeout <= 1 && entity.Exists())
            Explode(entity);
    }

    private static void Explode(Entity entity)
    {
        var damage = entity.GetDamage() * entity.Level.GetGunpowderDamageMultiplier();
        var center = entity.GetCenter();
        var range = entity.GetRange();
        entity.ExplodeAgainstFriendly(center, range, entity.GetFaction(), damage, explosionEffects);
        Explosion.Spawn(entity, center, range);
        entity.PlaySound(VanillaSoundID.explosion);
        // Comes last, since the explosion, its effect and the sound all use the entity.
        entity.Remove();
    }

    public static Color GetColorOffset(Entity entity) => entity.GetBehaviourField(PROP_COLOR_OFFSET);
    public static void SetColorOffset(Entity entity, Color value) => entity.SetBehaviourField(PROP_COLOR_OFFSET, value);
}
