/*
 * Draws entities towards its centre and damages hostile ones on every update while Timeout is
 * above the closing limit. Update walks over the detected colliders: Attract handles the entity
 * behind a main collider, and then the collider itself may take damage. Attract decides by type
 * what may be moved, and Pull does the moving.
 */
namespace Lumo.Vanilla.GameContent.Effects;

/// <summary>Pulls in what is near and grinds it down.</summary>
[AutoEntityBehaviourDefinition(VanillaEffectNames.blackhole)]
public class Blackhole(string nsp, string name) : EffectBehaviour(nsp, name)
{
    private const float MODEL_RADIUS = 80;
    private const float PULL = 0.3f;
    private const float SNAKE_PULL = 0.1f;

    private static readonly DamageEffectList grindEffects = new(VanillaDamageEffects.MUTE, VanillaDamageEffects.DAMAGE_BODY_AFTER_ARMOR_BROKEN);

    /// <summary>
    /// Looks for any faction, because friendly projectiles are pulled as well; hostility is checked
    /// later for each target.
    /// </summary>
    private readonly Detector detector = new BlackholeDetector
    {
        mask = EntityCollisionHelper.MASK_VULNERABLE | EntityCollisionHelper.MASK_PROJECTILE,
        factionTarget = FactionTarget.Any,
    };

    public override void Init(Entity entity)
    {
        base.Init(entity);
        entity.Level.AddLoopSoundEntity(VanillaSoundID.gravitationSurge, entity.ID);
    }

    public override void Update(Entity entity)
    {
        base.Update(entity);
        entity.SetDisplayScale(Vector3.One * (entity.GetRange() / MODEL_RADIUS));
        var open = entity.Timeout > AnnihilationField.CLOSING_TIMEOUT;
        entity.SetAnimationBool("Started", open);
        if (!open)
            return;

        using var lease = ListPool<IEntityCollider>.Rent(out var detected);
        detector.DetectMultiple(entity, detected);
        foreach (var collider in detected)
        {
            var target = collider.Entity;
            var hostile = target.IsHostile(entity);
            // An entity with several colliders is pulled only for its main one, while damage goes
            // to each collider found.
            if (collider.IsMainCollider())
                Attract(entity, target, hostile);
            if (hostile && target.IsVulnerableEntity())
                collider.TakeDamage(entity.GetDamage(), grindEffects, entity);
        }
    }

    private static void Attract(Entity hole, Entity target, bool hostile)
    {
        switch (target.Type)
        {
            case EntityTypes.ENEMY when hostile:
                // Stops the enemy's own motion, which could work against the pull. Projectiles
                // keep theirs.
                target.Velocity = Vector3.Zero;
                Pull(hole, target, PULL);
                target.StopChangingLane();
                break;
            case EntityTypes.PROJECTILE:
                Pull(hole, target, PULL);
                break;
            case EntityTypes.BOSS when hostile && IsAttractedSnake(target):
                using (ListPool<Entity>.Rent(out var snake))
                {
                    // The whole snake is pulled, including segments the detector did not find, so
                    // that the body stays together.
                    TheGiantSnakeTail.GetFullSnake(target, snake);
                    foreach (var segment in snake)
                    {
                        segment.Velocity = Vector3.Zero;
                        Pull(hole, segment, SNAKE_PULL);
                    }
                }

                break;
        }
    }

    private static bool IsAttractedSnake(Entity boss) =>
        boss.IsEntityOf(VanillaBossID.theGiantSnakeTail) || (boss.IsEntityOf(VanillaBossID.theGiant) && TheGiant.CanAttractByBlackhole(boss));

    /// <summary>
    /// Covers a share of the remaining distance, so the pull weakens near the centre and does not
    /// overshoot: from 100 units, 0.3 leaves 70 and then 49.
    /// </summary>
    private static void Pull(Entity hole, Entity target, float share) => target.SetCenter(Vector3.Lerp(target.GetCenter(), hole.GetCenter(), share));
}
