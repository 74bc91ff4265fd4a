/*
 * Evoking lobs one gravel shot at each entity the lawn detector finds. One set of shoot parameters
 * is prepared first, and the loop then changes only the locked target and the velocity before each
 * shot.
 */
namespace Lumo.Vanilla.GameContent.Contraptions.Chapter5;

/// <summary>Gravel for everybody on the lawn at once.</summary>
[AutoEntityBehaviourDefinition("gravelpult/evoke")]
public class Gravelpult_Evoke(string nsp, string name) : ContraptionEvokeBehaviour(nsp, name)
{
    public const float PROJECTILE_GRAVITY = 2;
    public const float PROJECTILE_FLY_TIME_SECONDS = 1;

    private static readonly Detector detector = new LawnDetector();

    public override void Evoke(Entity entity)
    {
        base.Evoke(entity);
        var param = entity.GetShootParams();
        Gravelpult.MakeGravel(ref param);
        param.spawnParam.SetProperty(VanillaProjectileProps.IGNORE_SHIELDS, true);
        // This has to be the same gravity that GetLobVelocityByTime is given below; with a
        // different one the arc would miss the predicted point.
        param.spawnParam.SetProperty(EngineEntityProps.GRAVITY, PROJECTILE_GRAVITY);

        // The list is borrowed from a pool and goes back when the lease is disposed at the end of
        // the method, so targets must not be kept.
        using var lease = ListPool<Entity>.Rent(out var targets);
        detector.DetectEntities(entity, targets);
        foreach (var target in targets)
        {
            param.spawnParam.SetProperty(LogicProjectileProps.LOCKED_TARGET_ID, new EntityID(target));
            param.velocity = VanillaProjectileExt.GetLobVelocityByTime(
                param.position, CatapultBehaviour.PredictTop(target), Ticks.FromSeconds(PROJECTILE_FLY_TIME_SECONDS), PROJECTILE_GRAVITY);
            entity.ShootProjectile(param);
        }
        // Played once per evocation, however many targets there were, even none.
        entity.PlaySound(VanillaSoundID.launch);
    }
}
