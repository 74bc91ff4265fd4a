/*
 * Wipes out hostile entities in its range on every update while it is open. Init starts the
 * sounds, Update scales the model, shakes the screen and removes what it finds, and PostRemove
 * spawns the artifact's unlock pickup where the field was. Once Timeout is down to
 * CLOSING_TIMEOUT, a limit that Blackhole uses too, Update no longer removes anything.
 */
namespace Lumo.Vanilla.GameContent.Effects;

/// <summary>Nothing hostile is left in it.</summary>
[AutoEntityBehaviourDefinition(VanillaEffectNames.annihilationField)]
public class AnnihilationField(string nsp, string name) : EffectBehaviour(nsp, name)
{
    private const float MODEL_RADIUS = 65;
    internal const int CLOSING_TIMEOUT = 5;

    private readonly Detector detector = new BlackholeDetector
    {
        mask = EntityCollisionHelper.MASK_PLANT | EntityCollisionHelper.MASK_ENEMY
            | EntityCollisionHelper.MASK_OBSTACLE | EntityCollisionHelper.MASK_PROJECTILE,
        factionTarget = FactionTarget.Hostile,
    };

    public override void Init(Entity entity)
    {
        base.Init(entity);
        entity.Level.AddLoopSoundEntity(VanillaSoundID.gravitationSurge, entity.ID);
        entity.PlaySound(VanillaSoundID.annihilationField);
    }

    public override void Update(Entity entity)
    {
        base.Update(entity);
        var range = entity.GetRange();
        // A range of 130 shows the model at twice its size.
        entity.SetDisplayScale(Vector3.One * (range / MODEL_RADIUS));
        entity.Level.ShakeScreen(5, 0, 15);
        var open = entity.Timeout > CLOSING_TIMEOUT;
        entity.SetAnimationBool("Started", open);
        if (!open)
            return;

        using var lease = ListPool<Entity>.Rent(out var detected);
        detector.DetectEntities(entity, detected);
        // Monster spawners are looked up by ID and added if their centres lie within range, the
        // edge included.
        detected.AddRange(entity.Level.FindEntities(
            e => e.IsEntityOf(VanillaObstacleID.monsterSpawner) && e.IsHostile(entity) && Vector3.Distance(e.GetCenter(), entity.GetCenter()) <= range));
        foreach (var target in detected)
            target.RemoveDie();
    }

    public override void PostRemove(Entity entity)
    {
        base.PostRemove(entity);
        entity.SpawnUnlockArtifactPickup(
            VanillaAreaID.dream, VanillaUnlockID.bottledBlackhole, VanillaArtifactID.bottledBlackhole, entity.Position);
    }
}
