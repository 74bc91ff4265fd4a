/*
 * Makes an enemy half transparent and resistant to damage until light falls on it. PostUpdate asks
 * each time whether the bearer is lit, and SetIlluminated moves tint and shadow one step and
 * switches the ethereal state; the modifiers read these values from the buff. The damage callback
 * reads the same state to weaken hits, and fire, lightning or light can break it on the spot. A
 * separate flag remembers that the ghost was ever lit.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Enemies;

/// <summary>Half there: in the dark, most of what hits it goes through.</summary>
[AutoBuffDefinition(VanillaBuffNames.Enemy.ghost)]
public class GhostBuff : BuffDefinition
{
    public const float TINT_ALPHA_MIN = 0.5f;
    public const float TINT_ALPHA_MAX = 1;
    public const float TINT_SPEED = 0.02f;
    public const float SHADOW_ALPHA_MIN = 0;
    public const float SHADOW_ALPHA_MAX = 1;
    public const float SHADOW_ALPHA_SPEED = 0.04f;

    public static readonly VanillaBuffPropertyMeta<bool> PROP_TOTALLY_INVISIBLE = new("totally_invisible");
    public static readonly VanillaBuffPropertyMeta<int> PROP_HP_BAR_VISIBLITY = new("hp_bar_visiblity");
    public static readonly VanillaBuffPropertyMeta<bool> PROP_EVER_ILLUMINATED = new("EverIlluminated");
    public static readonly VanillaBuffPropertyMeta<Color> PROP_TINT_MULTIPLIER = new("TintMultiplier");
    public static readonly VanillaBuffPropertyMeta<float> PROP_SHADOW_ALPHA = new("ShadowAlpha");
    public static readonly VanillaBuffPropertyMeta<bool> PROP_ETHEREAL = new("Ethereal");

    private const float ETHEREAL_DAMAGE_FACTOR = 0.1f;

    public GhostBuff(string nsp, string name) : base(nsp, name)
    {
        AddModifier(ColorModifier.Multiply(EngineEntityProps.TINT, PROP_TINT_MULTIPLIER, 0));
        AddModifier(new BooleanModifier(VanillaEntityProps.ETHEREAL, PROP_ETHEREAL, 0));
        // The condition looks for HIDDEN, so a ghost that stores NORMAL does not overrule a bar
        // hidden by something else.
        AddModifier(new IntModifier(LogicEntityProps.HP_BAR_VISIBILITY, IntegerOperator.Set, PROP_HP_BAR_VISIBLITY, 0)
        {
            Condition = static visibility => visibility == HPBarVisibility.HIDDEN,
        });
        AddModifier(new FloatModifier(LogicEntityProps.SHADOW_ALPHA, NumberOperator.Multiply, PROP_SHADOW_ALPHA, 0));
        AddTrigger(VanillaLevelCallbacks.PRE_ENTITY_TAKE_DAMAGE, PreEntityTakeDamage, Priorities.LAST);
    }

    public override void OnCreate(Buff buff)
    {
        base.OnCreate(buff);
        buff.SetProperty(PROP_ETHEREAL, true);
        buff.SetProperty(PROP_SHADOW_ALPHA, SHADOW_ALPHA_MIN);
    }

    public override void PostAdd(Buff buff)
    {
        base.PostAdd(buff);
        var hiddenCompletely = StageBehaviour.LevelHasBehaviour<WhackAGhostBehaviour>(buff.Level);
        // Must come before the tint is set, because GetMinAlpha reads this flag: the ghost starts
        // at alpha 0 if totally invisible, else at 0.5.
        SetTotallyInvisible(buff, hiddenCompletely);
        buff.SetProperty(PROP_HP_BAR_VISIBLITY, hiddenCompletely ? HPBarVisibility.HIDDEN : HPBarVisibility.NORMAL);
        buff.SetProperty(PROP_TINT_MULTIPLIER, new Color(1, 1, 1, GetMinAlpha(buff)));
        UpdateIllumination(buff);
    }

    public override void PostUpdate(Buff buff)
    {
        base.PostUpdate(buff);
        UpdateIllumination(buff);
    }

    private static void UpdateIllumination(Buff buff)
    {
        // Day and frozen AI count as light too, so a ghost is solid in either case even with no
        // lamp near.
        if (buff.GetEntity() is { } entity)
            SetIlluminated(buff, buff.Level.IsDay() || entity.IsIlluminated() || entity.IsAIFrozen());
    }

    // Runs before every hit on anybody, so it must cost nothing for those who are no ghosts.
    private static void PreEntityTakeDamage(VanillaLevelCallbacks.PreTakeDamageParams param, CallbackResult result)
    {
        var input = param.input;
        // Whacks leave here before anything is changed, so they strike a ghost with full force.
        if (!input.Entity.HasBuff<GhostBuff>() || input.HasEffect(VanillaDamageEffects.WHACK))
            return;
        using var lease = ListPool<Buff>.Rent(out var ghosts);
        input.Entity.Buffs.GetBuffsNonAlloc<GhostBuff>(ghosts);
        // These kinds of damage end the ethereal state before the check below, so the very hit
        // that brings them is not weakened. In the dark the next update makes the ghost ethereal
        // again, but the ever-illuminated flag stays.
        if (input.HasEffect(VanillaDamageEffects.FIRE) || input.HasEffect(VanillaDamageEffects.LIGHTNING) || input.HasEffect(VanillaDamageEffects.LIGHT))
        {
            foreach (var ghost in ghosts)
            {
                ghost.SetProperty(PROP_ETHEREAL, false);
                SetEverIlluminated(ghost, true);
            }
        }

        // Asks whether any of the buffs is ethereal, so the factor applies once however many there
        // are: a hit of 100 becomes 10, not 1 for two buffs.
        if (ghosts.Exists(static ghost => ghost.GetProperty(PROP_ETHEREAL)))
            input.Multiply(ETHEREAL_DAMAGE_FACTOR);
    }

    /// <summary>
    /// Moves the look one step per call while the ethereal state flips at once. From 0.5 the tint
    /// needs about 25 lit updates to reach 1, as the shadow does from 0; a totally invisible ghost
    /// starts at 0 and needs about 50. Darkness runs the same steps backwards. It never clears the
    /// ever-illuminated flag, and sets it even if the buff has no entity.
    /// </summary>
    public static void SetIlluminated(Buff buff, bool illuminated)
    {
        if (illuminated)
            SetEverIlluminated(buff, true);
        if (buff.GetEntity() is null)
            return;
        var direction = illuminated ? 1 : -1;
        var tint = buff.GetProperty(PROP_TINT_MULTIPLIER);
        // The lower bound is read anew each time: if total invisibility is lifted, the alpha jumps
        // to at least 0.5 at the next step.
        var alpha = Math.Clamp(tint.A + TINT_SPEED * direction, GetMinAlpha(buff), TINT_ALPHA_MAX);
        var shadow = buff.GetProperty(PROP_SHADOW_ALPHA) + SHADOW_ALPHA_SPEED * direction;
        buff.SetProperty(PROP_TINT_MULTIPLIER, (tint with { A = alpha }).Rounded);
        buff.SetProperty(PROP_SHADOW_ALPHA, Math.Clamp(shadow, SHADOW_ALPHA_MIN, SHADOW_ALPHA_MAX));
        buff.SetProperty(PROP_ETHEREAL, !illuminated);
    }

    /// <summary>Shows it at once, as lightning does.</summary>
    public static void Illuminate(Buff buff)
    {
        buff.SetProperty(PROP_TINT_MULTIPLIER, Color.White);
        buff.SetProperty(PROP_SHADOW_ALPHA, SHADOW_ALPHA_MAX);
        buff.SetProperty(PROP_ETHEREAL, false);
    }

    public static float GetMinAlpha(Buff buff) => IsTotallyInvisible(buff) ? 0 : TINT_ALPHA_MIN;
    public static bool IsTotallyInvisible(Buff buff) => buff.GetProperty(PROP_TOTALLY_INVISIBLE);
    public static void SetTotallyInvisible(Buff buff, bool value) => buff.SetProperty(PROP_TOTALLY_INVISIBLE, value);
    public static bool IsEverIlluminated(Buff buff) => buff.GetProperty(PROP_EVER_ILLUMINATED);
    public static void SetEverIlluminated(Buff buff, bool value) => buff.SetProperty(PROP_EVER_ILLUMINATED, value);
    /// <summary>
    /// One lit buff among several is enough; an entity without the buff gives false.
    /// </summary>
    public static bool IsEverIlluminated(Entity entity) => Array.Exists(entity.GetBuffs<GhostBuff>(), IsEverIlluminated);
}
