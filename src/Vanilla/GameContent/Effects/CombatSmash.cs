/*
 * Init lifts the strike above its spawn point and sends it down, and Update waits for the ground,
 * then deals one area blast with its visuals and removes the entity. Unlike the other strikes it
 * does not use Strike, so this code adds no knockback of its own.
 */
namespace Lumo.Vanilla.GameContent.Effects;

/// <summary>Falls from the sky.</summary>
[AutoEntityBehaviourDefinition(VanillaEffectNames.combatSmash)]
public class CombatSmash(string nsp, string name) : CombatStrike(nsp, name)
{
    private const float START_HEIGHT = 1000;
    private const float SPEED = 60;
    private const float DAMAGE = 1800;

    private static readonly DamageEffectList blastEffects = new(
        VanillaDamageEffects.EXPLOSION, VanillaDamageEffects.MUTE, VanillaDamageEffects.DAMAGE_BODY_AFTER_ARMOR_BROKEN);

    public override void Init(Entity entity)
    {
        base.Init(entity);
        // The lift comes before SpawnTrail, so the trail starts at the top of the fall.
        entity.Position += Vector3.Up * START_HEIGHT;
        entity.Velocity = Vector3.Down * SPEED;
        SpawnTrail(entity, VanillaEffectID.combatSmashTrail);
    }

    public override void Update(Entity entity)
    {
        base.Update(entity);
        if (!entity.IsOnGround)
            return;
        var range = entity.GetRange();
        // Damage is the fixed constant, not the entity's own damage; only range and faction come
        // from the entity.
        entity.Explode(entity.Position, range, entity.GetFaction(), DAMAGE, blastEffects);
        Explosion.Spawn(entity, entity.Position, range);
        entity.PlaySound(VanillaSoundID.meteorLand);
        entity.PlaySound(VanillaSoundID.impact);
        entity.Level.ShakeScreen(15, 0, 30);
        entity.Remove();
    }
}
