namespace Lumo.Vanilla.GameContent.Bosses;

/// <summary>The base of what one boss does.</summary>
public abstract class BossBehaviour(string nsp, string name) : AIEntityBehaviour(nsp, name)
{
    /// <summary>A generator of its own for one kind of decision, so that others do not disturb it.</summary>
    protected static RandomGenerator NewRNG(Entity boss) => new(boss.RNG.Next());

    /// <summary>The goal of whoever jumps or falls.</summary>
    protected static bool IsOnGround(Entity boss) => boss.IsOnGround;

    /// <summary>
    /// All that the detector finds take what crushes them, or so much damage. Contraptions crack as they break: where they stand, or
    /// where it is to be heard.
    /// </summary>
    protected static void Crush(Entity boss, Detector detector, DamageEffectList effects, float? damage = null, Entity? heardAt = null)
    {
        using var lease = ListPool<IEntityCollider>.Rent(out var found);
        detector.DetectMultiple(boss, found);
        foreach (var collider in found)
        {
            var output = collider.TakeDamage(damage ?? collider.Entity.GetTakenCrushDamage(), effects, boss);
            if (output.BodyResult is { Fatal: true } && collider.Entity.Type == EntityTypes.PLANT)
                (heardAt ?? collider.Entity).PlaySound(VanillaSoundID.smash);
        }
    }

    /// <summary>They take what crushes them; true when anybody, or any armor, gave way.</summary>
    protected static bool CrushAny(Entity boss, List<IEntityCollider> hit, DamageEffectList effects)
    {
        var fatal = false;
        foreach (var collider in hit)
            fatal |= collider.TakeDamage(collider.Entity.GetTakenCrushDamage(), effects, boss).HasAnyFatal();
        return fatal;
    }
}
