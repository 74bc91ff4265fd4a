/*
 * Settles what happens to something the giant is touching. PostCollision drops contacts with a
 * dead giant and with things that are gone or not hostile, then chooses by state: the blipper
 * bites and heals itself or dies to a ghost, the snake bites, and any other state tramples carts
 * and plants. Damage goes through the touched collider, and its result decides the healing and the
 * kill sounds.
 */
namespace Lumo.Vanilla.GameContent.Bosses;

public partial class TheGiant
{
    public const float BLIPPER_DAMAGE_MULTIPLIER = 0.01f;
    public const float BLIPPER_HEAL_MULTIPLIER = 2;
    public const float BLIPPER_GHOST_DAMAGE = 600;
    public const float SNAKE_DAMAGE_MULTIPLIER = 0.03f;
    public const float SNAKE_SELF_EAT_DAMAGE = 600;

    private const float GRIND_DAMAGE = 58115310;

    private static readonly DamageEffectList grindEffects = new(VanillaDamageEffects.GRIND, VanillaDamageEffects.DAMAGE_BODY_AFTER_ARMOR_BROKEN);
    private static readonly DamageEffectList snakeBiteEffects = new(VanillaDamageEffects.DAMAGE_BODY_AFTER_ARMOR_BROKEN, VanillaDamageEffects.MUTE);
    private static readonly DamageEffectList ghostEffects = new(VanillaDamageEffects.MUTE);
    private static readonly DamageEffectList blipperBiteEffects = new(
        VanillaDamageEffects.DAMAGE_BODY_AFTER_ARMOR_BROKEN,
        VanillaDamageEffects.REMOVE_ON_DEATH,
        VanillaDamageEffects.NO_DEATH_EFFECTS,
        VanillaDamageEffects.MUTE);

    // For as long as they touch.
    public override void PostCollision(EntityCollision collision, int state)
    {
        base.PostCollision(collision, state);
        var (boss, other) = (collision.Entity, collision.Other);
        if (boss.IsDead || !other.Exists() || !boss.IsHostile(other))
            return;
        switch (boss.State)
        {
            case STATE_BLIPPER:
                TouchAsBlipper(boss, collision.OtherCollider);
                break;
            case STATE_SNAKE:
                // Only the formed snake bites. In the other steps of STATE_SNAKE a touch does
                // nothing, and it does not fall back to Trample.
                if (IsSnake(boss) && !other.IsInvincible())
                    collision.OtherCollider.TakeDamage(boss.GetDamage() * SNAKE_DAMAGE_MULTIPLIER, snakeBiteEffects, boss);
                break;
            default:
                Trample(boss, collision.OtherCollider);
                break;
        }
    }

    private static void Trample(Entity boss, IEntityCollider collider)
    {
        var other = collider.Entity;
        // A cart dies at once, without a look at invincibility. A plant goes through TakeDamage
        // and makes the sound only if the hit was fatal.
        if (other.Type == EntityTypes.CART)
        {
            other.Die(boss);
            other.PlaySound(VanillaSoundID.smash);
        }
        else if (other.Type == EntityTypes.PLANT && !other.IsInvincible() && collider.TakeDamage(GRIND_DAMAGE, grindEffects, boss).HasAnyFatal())
        {
            other.PlaySound(VanillaSoundID.smash);
        }
    }

    // It eats, unless the ghost is about.
    private static void TouchAsBlipper(Entity boss, IEntityCollider collider)
    {
        var other = collider.Entity;
        // Comes before the invincibility test, so a ghost ends the blipper even if it cannot be
        // hurt itself.
        if (IsBlipperGhost(other) && IsBlipper(boss))
        {
            boss.TakeDamage(BLIPPER_GHOST_DAMAGE, ghostEffects, other);
            KillBlipper(boss);
            return;
        }

        if (other.IsInvincible() || IsBlipperPanic(boss))
            return;
        var output = collider.TakeDamage(boss.GetDamage() * BLIPPER_DAMAGE_MULTIPLIER, blipperBiteEffects, boss);
        // Heals by what the bite really spent, not by what it offered. With a damage of 100 the
        // bite offers 1, and if all of it is spent the giant gets 2 back.
        boss.HealEffects(output.GetTotalSpendAmount() * BLIPPER_HEAL_MULTIPLIER, other);
        if (!boss.Level.IsPlayingSound(VanillaSoundID.blipperAttack))
            boss.Level.PlaySound(VanillaSoundID.blipperAttack);
        if (output.HasAnyFatal())
            other.PlaySound(VanillaSoundID.blipperKill);
    }
}
