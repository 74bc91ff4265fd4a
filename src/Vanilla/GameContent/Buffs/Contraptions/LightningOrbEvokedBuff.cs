/*
 * Stores the damage aimed at an orb, healing it meanwhile, and strikes its enemies with the sum
 * when time runs out. PreEntityTakeDamage catches hits and adds them to PROP_TAKEN_DAMAGE,
 * PostUpdate runs the timer, and Release spends the sum just before the buff is removed. Timer and
 * sum live on the buff, while the detector and the effect list are shared by all buffs of this
 * kind.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Contraptions;

/// <summary>Takes in all damage for five seconds, and gives it back to everybody.</summary>
[AutoBuffDefinition(VanillaBuffNames.Contraption.lightningOrbEvoked)]
public class LightningOrbEvokedBuff : BuffDefinition
{
    public const int MAX_TIMEOUT = 150;
    /// <summary>
    /// Caps what is given back, not what is taken in: with 2500 stored, Release deals 1800, though
    /// the orb was offered healing for all 2500.
    /// </summary>
    public const float MAX_DAMAGE = 1800;

    public static readonly VanillaBuffPropertyMeta<FrameTimer> PROP_TIMER = new("timer");
    public static readonly VanillaBuffPropertyMeta<float> PROP_TAKEN_DAMAGE = new("takenDamage");

    private const int SOUND_INTERVAL = 15;
    private const float ARC_LENGTH = 1000;
    private static readonly DamageEffectList thunderEffects = new(VanillaDamageEffects.DAMAGE_BODY_AFTER_ARMOR_BROKEN, VanillaDamageEffects.LIGHTNING);

    private readonly Detector thunderDetector = new LawnDetector { canDetectInvisible = true };

    public LightningOrbEvokedBuff(string nsp, string name) : base(nsp, name) =>
        AddTrigger(VanillaLevelCallbacks.PRE_ENTITY_TAKE_DAMAGE, PreEntityTakeDamage);

    public override void PostAdd(Buff buff)
    {
        base.PostAdd(buff);
        buff.SetProperty(PROP_TIMER, new FrameTimer(MAX_TIMEOUT));
    }

    public override void PostUpdate(Buff buff)
    {
        base.PostUpdate(buff);
        // The pattern also catches a missing timer. A timer that expires in Run below is noticed
        // on the next update, so the release comes one update later.
        if (buff.GetProperty(PROP_TIMER) is not { Expired: false } timer)
        {
            Release(buff);
            buff.Remove();
            return;
        }
        timer.Run();
        if (buff.GetEntity() is { } orb && orb.IsTimeInterval(SOUND_INTERVAL))
            orb.PlaySound(VanillaSoundID.energyShield, 1 + (1 - timer.Frame) / (float)MAX_TIMEOUT);
    }

    private void Release(Buff buff)
    {
        var damage = MathF.Min(GetTakenDamage(buff), MAX_DAMAGE);
        // An orb that was not hit ends quietly, with no thunder, arcs or sound.
        if (damage <= 0)
            return;
        buff.Level.Thunder();
        if (buff.GetEntity() is not { } orb)
            return;
        using var lease = ListPool<IEntityCollider>.Rent(out var thunderBuffer);
        thunderDetector.DetectMultiple(orb, thunderBuffer);
        // Each collider found takes the full amount; it is not shared out among them.
        foreach (var collider in thunderBuffer)
            collider.TakeDamage(damage, thunderEffects, orb);
        TNT.ExplodeArcs(orb, orb.GetCenter(), ARC_LENGTH);
        orb.PlaySound(VanillaSoundID.thunder);
        orb.PlaySound(VanillaSoundID.tridentThunder);
        orb.PlaySound(VanillaSoundID.teslaAttack);
    }

    private static void PreEntityTakeDamage(VanillaLevelCallbacks.PreTakeDamageParams param, CallbackResult result)
    {
        var entity = param.input.Entity;
        // The trigger hears of damage to other entities too. Going through the victim's own buffs
        // confines the effect to those that bear this one.
        foreach (var buff in entity.GetBuffs<LightningOrbEvokedBuff>())
        {
            entity.HealEffects(param.input.Amount, entity);
            AddTakenDamage(buff, param.input.Amount);
            // Refuses the hit itself; without this the orb would be healed and hurt by the same
            // blow.
            result.SetFinalValue(false);
        }
    }

    public static float GetTakenDamage(Buff buff) => buff.GetProperty(PROP_TAKEN_DAMAGE);
    public static void SetTakenDamage(Buff buff, float value) => buff.SetProperty(PROP_TAKEN_DAMAGE, value);
    public static void AddTakenDamage(Buff buff, float value) => SetTakenDamage(buff, GetTakenDamage(buff) + value);
}
