/*
 * Picks and plays the sounds of a hit from its damage output. PlayHitSound treats shield, armor
 * and body results separately, so one hit can play up to three sounds. For each, GetHitSound goes
 * from special effects to the target's own sound and then to that of its shell.
 */
namespace Lumo.Vanilla.Entities;

// What a hit sounds like: its effects first, then what was hit, then what that is made of.
public static partial class VanillaEntityExt
{
    /// <summary>
    /// The bound itself still counts as small: a fall of exactly 100 plays fallSmall.
    /// </summary>
    private const float BIG_FALL_DAMAGE = 100;

    public static void PlayHitSound(this DamageOutput? output)
    {
        if (output is null)
            return;
        var entity = output.Entity;
        if (output.ShieldResult is { } shield)
            PlayArmorHitSound(entity, shield);
        if (output.ArmorResult is { } armor)
            PlayArmorHitSound(entity, armor);
        if (output.BodyResult is { } body)
            entity.PlaySoundIfNotNull(GetHitSound(body, entity.GetHitSound(), false));
    }

    public static void PlayArmorHitSound(Entity entity, ArmorDamageResult result) =>
        entity.PlaySoundIfNotNull(GetHitSound(result, result.Armor.GetHitSound(), true));

    /// <summary>
    /// The first match wins, so a fiery slice sounds like fire unless the shell blocks fire. WHACK
    /// and FALL_DAMAGE count only for the body. Null sends GetHitSound on to the ordinary sounds.
    /// </summary>
    public static NamespaceID? GetSpecialShellHitSound(ShellDefinition shell, DamageResult result, bool isArmor)
    {
        if (!isArmor && result.HasEffect(VanillaDamageEffects.WHACK))
            return VanillaSoundID.bonk;
        if (!isArmor && result.HasEffect(VanillaDamageEffects.FALL_DAMAGE))
            return result.Amount > BIG_FALL_DAMAGE ? VanillaSoundID.fallBig : VanillaSoundID.fallSmall;
        if (result.HasEffect(VanillaDamageEffects.FIRE) && !shell.BlocksFire())
            return VanillaSoundID.fire;
        if (result.HasEffect(VanillaDamageEffects.SLICE) && shell.IsSliceCritical())
            return VanillaSoundID.slice;
        if (result.HasEffect(VanillaDamageEffects.TINY))
            return VanillaSoundID.smallHit;
        return result.HasEffect(VanillaDamageEffects.LIGHTNING) ? VanillaSoundID.zap : null;
    }

    private static NamespaceID? GetHitSound(DamageResult result, NamespaceID? own, bool isArmor)
    {
        // Silences only this result; another part struck by the same hit is judged by its own
        // effects.
        if (result.HasEffect(VanillaDamageEffects.MUTE))
            return null;
        var shell = result.ShellDefinition;
        if (shell is not null && GetSpecialShellHitSound(shell, result, isArmor) is { } special)
            return special;
        if (NamespaceID.IsValid(own))
            return own;
        return shell?.GetHitSound() is { } sound && NamespaceID.IsValid(sound) ? sound : null;
    }
}
