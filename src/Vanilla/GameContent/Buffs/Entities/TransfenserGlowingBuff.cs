/*
 * Makes its target a yellow light source with particles and raises the damage it takes by half.
 * The look comes from modifiers and a model insertion, the extra damage from a level callback. The
 * buff lasts as long as the timer in PROP_TIMER, which the static helpers read and change.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Entities;

/// <summary>Glows, and is easier to hurt.</summary>
[AutoBuffDefinition(VanillaBuffNames.Entity.transfenserGlowing)]
public class TransfenserGlowingBuff : BuffDefinition
{
    /// <summary>
    /// Zero gives no useful duration, so whoever adds the buff sets the real one through SetTimer,
    /// ResetTime or MaxTime.
    /// </summary>
    public const float DEFAULT_SECONDS = 0;
    public const float DAMAGE_MULTIPLIER = 1.5f;

    public static readonly VanillaBuffPropertyMeta<FrameTimer> PROP_TIMER = new("timer");

    public TransfenserGlowingBuff(string nsp, string name) : base(nsp, name)
    {
        AddModelInsertion(LogicModelHelper.ANCHOR_CENTER, VanillaModelKeys.glowingParticles, VanillaModelID.glowingParticles);
        AddModifier(new BooleanModifier(LogicEntityProps.IS_LIGHT_SOURCE, true, 0));
        AddModifier(ColorModifier.Override(LogicEntityProps.LIGHT_COLOR, new Color(1, 235 / 255f, 4 / 255f), 0));
        AddModifier(new Vector3Modifier(LogicEntityProps.LIGHT_RANGE, NumberOperator.Set, Vector3.One * 256, 0));
        AddModifier(new ColorModifier(EngineEntityProps.COLOR_OFFSET, new Color(1, 1, 0, 0.2f), 0) { NoStack = true });
        // LAST places this handler behind those of other priorities.
        AddTrigger(VanillaLevelCallbacks.PRE_ENTITY_TAKE_DAMAGE, PreEntityTakeDamage, Priorities.LAST);
    }

    public override void OnCreate(Buff buff)
    {
        base.OnCreate(buff);
        SetTimer(buff, TimerHelper.NewSecondTimer(DEFAULT_SECONDS));
    }

    public override void PostUpdate(Buff buff)
    {
        base.PostUpdate(buff);
        buff.RunTimerOrRemove(PROP_TIMER);
    }

    private static void PreEntityTakeDamage(VanillaLevelCallbacks.PreTakeDamageParams param, CallbackResult result)
    {
        // The callback belongs to the level and not to one buff, so the victim must be checked
        // here. The check asks only whether the buff is present, so 20 damage becomes 30 however
        // many copies there are.
        if (param.input.Entity.HasBuff<TransfenserGlowingBuff>())
            param.input.Multiply(DAMAGE_MULTIPLIER);
    }

    public static FrameTimer? GetTimer(Buff buff) => buff.GetProperty(PROP_TIMER);
    public static void SetTimer(Buff buff, FrameTimer? value) => buff.SetProperty(PROP_TIMER, value);
    /// <summary>
    /// Does nothing when the buff holds no timer.
    /// </summary>
    public static void ResetTime(Buff buff, int frames) => GetTimer(buff)?.ResetTime(frames);
    public static void MaxTime(Buff buff, int frames) => buff.LengthenTimer(PROP_TIMER, frames);
}
