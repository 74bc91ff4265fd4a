/*
 * Explodes on touching the ground, and throws upward the entities whose bodies the blast killed.
 * The explosion effect is scaled to the blast range.
 */
namespace Lumo.Vanilla.GameContent.Projectiles;

[AutoEntityBehaviourDefinition(VanillaProjectileNames.dazizMagicBomb)]
public class DazizMagicBomb(string nsp, string name) : LandingProjectileBehaviour(nsp, name)
{
    private const float THROW_SPEED = 25;
    private const float MODEL_DIAMETER = 100;

    private static readonly DamageEffectList blastEffects = new(
        VanillaDamageEffects.MUTE, VanillaDamageEffects.DAMAGE_BODY_AFTER_ARMOR_BROKEN, VanillaDamageEffects.EXPLOSION);

    public override void PostContactGround(Entity entity, Vector3 velocity)
    {
        base.PostContactGround(entity, velocity);
        var range = entity.GetRange();
        foreach (var output in entity.Explode(entity.Position, range, entity.GetFaction(), entity.GetDamage(), blastEffects))
        {
            if (output.BodyResult?.Fatal != true)
                continue;
            // Nearness sets the throw: 25 at the centre, 12.5 at the edge. The cap covers entities
            // whose position lies beyond the range, and a range of zero counts as the edge, which
            // avoids dividing by zero.
            var distance = range > 0 ? MathF.Min(Vector3.Distance(output.Entity.Position, entity.Position) / range, 1) : 1;
            output.Entity.Velocity += Vector3.Up * (THROW_SPEED * (1 - 0.5f * distance));
        }
        var param = new SpawnParams();
        // The range is a radius, so it is doubled before comparison with the model: a range of 100
        // gives scale 2.
        param.SetProperty(EngineEntityProps.DISPLAY_SCALE, Vector3.One * (range * 2 / MODEL_DIAMETER));
        entity.Spawn(VanillaEffectID.magicBombExplosion, entity.GetCenter(), param);
        entity.PlaySound(VanillaSoundID.evocation);
    }
}
