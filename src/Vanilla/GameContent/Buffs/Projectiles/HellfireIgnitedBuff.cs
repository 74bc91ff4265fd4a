/*
 * Turns a projectile into a burning light source that deals extra fire damage when it hits. Adding
 * the buff resets it to the plain orange flame, and each update fits the light to the projectile's
 * size. The hit callback counts all such buffs on the projectile at once, with cursed ones
 * counting double, and then deals direct damage, splash and a flame effect. Curse and Uncurse
 * change the colour and the flag together.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Projectiles;

/// <summary>Burns what it hits, and what stands beside.</summary>
[AutoBuffDefinition(VanillaBuffNames.Projectile.hellfireIgnited)]
public class HellfireIgnitedBuff : BuffDefinition
{
    public const float DEFAULT_SCALE = 32;

    public static readonly Color LIGHT_COLOR = new(1, 0.5f, 0);
    public static readonly Color LIGHT_COLOR_CURSED = new(0, 1, 0);
    public static readonly VanillaBuffPropertyMeta<Color> PROP_LIGHT_COLOR = new("lightColor");
    public static readonly VanillaBuffPropertyMeta<Vector3> PROP_LIGHT_RANGE_ADDITION = new("light_range_addition");
    public static readonly VanillaBuffPropertyMeta<bool> PROP_CURSED = new("cursed");

    private const float LIGHT_RANGE = 20;
    private const float SPLASH_RADIUS = 40;
    /// <summary>
    /// The float in the divisor matters: whole numbers would give 0.
    /// </summary>
    private const float SPLASH_SHARE = 2 / 3f;

    private static readonly DamageEffectList fireEffects = new(VanillaDamageEffects.FIRE);
    private static readonly DamageEffectList splashEffects = new(VanillaDamageEffects.FIRE, VanillaDamageEffects.MUTE);

    public HellfireIgnitedBuff(string nsp, string name) : base(nsp, name)
    {
        AddModifier(new BooleanModifier(VanillaEntityProps.IS_FIRE, true, 0));
        AddModifier(new BooleanModifier(LogicEntityProps.IS_LIGHT_SOURCE, true, 0));
        AddModifier(new Vector3Modifier(LogicEntityProps.LIGHT_RANGE, NumberOperator.Add, PROP_LIGHT_RANGE_ADDITION, 0));
        AddModifier(ColorModifier.Override(LogicEntityProps.LIGHT_COLOR, PROP_LIGHT_COLOR, 0));
        AddTrigger(VanillaLevelCallbacks.POST_PROJECTILE_HIT, PostProjectileHit);
    }

    public override void PostAdd(Buff buff)
    {
        base.PostAdd(buff);
        // This overwrites colour and flag, so Curse has to come after the buff is added.
        Uncurse(buff);
        UpdateLightRange(buff);
    }

    public override void PostUpdate(Buff buff)
    {
        base.PostUpdate(buff);
        UpdateLightRange(buff);
    }

    private static void UpdateLightRange(Buff buff)
    {
        var size = buff.GetEntity()?.GetScaledSize() ?? Vector3.One * DEFAULT_SCALE;
        // The longest side decides: 48 against 32 gives 1.5, so the light grows by 30. Without an
        // entity the default size gives 20.
        var scale = MathF.Max(size.X, MathF.Max(size.Y, size.Z)) / DEFAULT_SCALE;
        buff.SetProperty(PROP_LIGHT_RANGE_ADDITION, Vector3.One * (LIGHT_RANGE * scale));
    }

    private static void PostProjectileHit(VanillaLevelCallbacks.PostProjectileHitParams param, CallbackResult result)
    {
        var projectile = param.hit.Projectile;
        // The callback hears of hits by other projectiles too, so those without this fire are
        // turned away.
        if (!projectile.HasBuff<HellfireIgnitedBuff>())
            return;
        var fires = projectile.GetBuffs<HellfireIgnitedBuff>();
        var cursedFires = fires.Count(GetCursed);
        // One plain and one cursed fire make 3 shares: a projectile with 20 damage burns for 60
        // and splashes for 40.
        var amount = projectile.GetDamage() * (fires.Length + cursedFires);
        if (amount <= 0)
            return;

        param.hit.Other.TakeDamage(amount, fireEffects, projectile, param.hit.Shield?.Slot);
        // Checked only after the direct burn, so a blocked fire still hurts the target but neither
        // splashes nor leaves a flame.
        if (param.damage.WillDamageBlockFire())
            return;
        projectile.SplashDamage(
            param.hit.Collider, projectile.GetCenter(), SPLASH_RADIUS, projectile.GetFaction(), amount * SPLASH_SHARE, splashEffects);
        // One cursed fire among several is enough for the cursed flame.
        projectile.Spawn(cursedFires > 0 ? VanillaEffectID.cursedFireburn : VanillaEffectID.fireburn, projectile.Position);
    }

    public static void Curse(Buff buff)
    {
        // The light reads the colour and the damage reads the flag, so setting just one would make
        // them disagree.
        SetLightColor(buff, LIGHT_COLOR_CURSED);
        SetCursed(buff, true);
    }

    public static void Uncurse(Buff buff)
    {
        SetLightColor(buff, LIGHT_COLOR);
        SetCursed(buff, false);
    }

    public static bool GetCursed(Buff buff) => buff.GetProperty(PROP_CURSED);
    public static void SetCursed(Buff buff, bool value) => buff.SetProperty(PROP_CURSED, value);
    public static Color GetLightColor(Buff buff) => buff.GetProperty(PROP_LIGHT_COLOR);
    public static void SetLightColor(Buff buff, Color value) => buff.SetProperty(PROP_LIGHT_COLOR, value);
}
