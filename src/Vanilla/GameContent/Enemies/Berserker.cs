/*
 * Sets off a blast on death and lends it to others through the public Explode methods. The shorter
 * overloads fill in the entity's own range and the standard effects, and end in the longest one.
 * That one derives the blast radius, the visible explosion and the pitch of the sound from a
 * single scale.
 */
namespace Lumo.Vanilla.GameContent.Enemies;

/// <summary>Blows up when it dies.</summary>
[AutoEntityBehaviourDefinition(VanillaEnemyNames.berserker)]
public class Berserker(string nsp, string name) : AIEntityBehaviour(nsp, name), IDeathEffectsBehaviour
{
    private const float DAMAGE_FACTOR = 3;
    /// <summary>
    /// Keeps a scale of 0 from dividing by zero.
    /// </summary>
    private const float SMALLEST_PITCH_SCALE = 0.001f;

    private static readonly DamageEffectList blastEffects = new(
        VanillaDamageEffects.EXPLOSION, VanillaDamageEffects.DAMAGE_BODY_AFTER_ARMOR_BROKEN, VanillaDamageEffects.MUTE);

    public void DeathEffects(Entity entity, DeathInfo deathInfo)
    {
        Explode(entity, entity.GetDamage() * DAMAGE_FACTOR, entity.GetFaction());
        entity.Remove();
    }

    /// <summary>The larger the entity, the wider and deeper the blast.</summary>
    public static void Explode(Entity entity, float damage, float range, DamageEffectList effects, int faction)
    {
        // A mirrored entity may have a negative X scale, hence Abs. Scale 2 and range 100 give a
        // radius of 200 and a pitch of 0.5.
        var scale = MathF.Abs(entity.GetFinalScale().X);
        var radius = scale * range;
        entity.Explode(entity.GetCenter(), radius, faction, damage, effects);
        Explosion.Spawn(entity, entity.GetCenter(), radius);
        entity.PlaySound(VanillaSoundID.explosion, 1 / MathF.Max(scale, SMALLEST_PITCH_SCALE));
    }

    public static void Explode(Entity entity, float damage, DamageEffectList effects, int faction) =>
        Explode(entity, damage, entity.GetRange(), effects, faction);
    public static void Explode(Entity entity, float damage, int faction) => Explode(entity, damage, blastEffects, faction);
}
