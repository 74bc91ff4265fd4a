/*
 * Runs the evoked phase of the Pistenser on the timer that OnEvoke resets. EvokedUpdate first
 * waits in the seed state, then lets SeedSpikeBalls lob its volley and goes idle. When the timer
 * expires it closes the hatch and ends the evocation.
 */
namespace Lumo.Vanilla.GameContent.Contraptions.Chapter2;

// Spike balls for the ten who are highest up.
public partial class Pistenser
{
    private const int MAX_TARGETS = 10;
    private const int BALL_FLY_TIME = 24;
    private const float HATCH_HEIGHT = 54;
    private const float BALL_DAMAGE_MULTIPLIER = 9;

    public static bool IsEvocationTarget(Entity self, Entity target) =>
        target.ExistsAndAlive() && target.IsVulnerableEntity() && target.IsHostile(self) && Detection.CanDetect(target);

    private static void EvokedUpdate(Entity entity)
    {
        var timer = GetEvocationTimer(entity);
        timer.Run();
        if (entity.State == VanillaContraptionStates.PISTENSER_SEED)
        {
            // The timer counts down from 30, so the balls leave at 15 remaining. Going idle
            // afterwards prevents a second volley.
            if (timer.Frame > SEED_FRAME)
                return;
            SeedSpikeBalls(entity);
            entity.State = VanillaContraptionStates.IDLE;
        }
        else if (timer.Expired)
        {
            entity.SetAnimationBool("HatchOn", false);
            entity.SetEvoked(false);
            entity.PlaySound(VanillaSoundID.pistonOut);
        }
    }

    private static void SeedSpikeBalls(Entity entity)
    {
        var targets = entity.Level.FindEntities(target => IsEvocationTarget(entity, target))
            .OrderByDescending(target => target.GetRelativeY())
            .Take(MAX_TARGETS)
            .ToArray();
        if (targets.Length == 0)
            return;

        entity.PlaySound(VanillaSoundID.smallExplosion);
        var origin = entity.Position + new Vector3(0, GetExtend(entity) + HATCH_HEIGHT, 0);
        // Read from the ball's definition so that the computed lob matches its fall; 0 if there is
        // no definition.
        var gravity = entity.Level.Content.GetEntityDefinition(VanillaProjectileID.spikeBall)?.GetGravity() ?? 0;
        foreach (var target in targets)
        {
            var param = entity.GetShootParams();
            param.projectileID = VanillaProjectileID.spikeBall;
            param.position = origin;
            // Aims at the ground below the target's present position, to land after 24 frames.
            param.velocity = VanillaProjectileExt.GetLobVelocityByTime(
                origin, target.Position with { Y = target.GetGroundY() }, BALL_FLY_TIME, gravity);
            // The explosion sound above stands for the whole volley, so single shots are silent.
            param.soundID = null;
            param.damage = entity.GetDamage() * BALL_DAMAGE_MULTIPLIER;
            entity.ShootProjectile(param);
        }
    }
}
