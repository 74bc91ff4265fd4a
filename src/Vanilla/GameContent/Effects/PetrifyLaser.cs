/*
 * Does all its work in Init: it detects the entities it touches once and petrifies those that pass
 * the filter for ten seconds. Whoever enters the beam later is not affected.
 */
namespace Lumo.Vanilla.GameContent.Effects;

/// <summary>The ultimate one turns bosses to stone as well.</summary>
[AutoEntityBehaviourDefinition(VanillaEffectNames.petrifyLaser)]
public class PetrifyLaser(string nsp, string name) : EntityBehaviourDefinition(nsp, name)
{
    public const float PETRIFY_DURATION_SECONDS = 10;
    public static readonly VanillaEntityPropertyMeta<bool> PROP_ULTIMATE = new("ultimate");

    private static readonly Color smokeTint = new(0.5f, 0.5f, 0.5f, 1);
    private static readonly Detector detector = new CollisionDetector(true);

    public override void Init(Entity entity)
    {
        base.Init(entity);
        entity.PlaySound(VanillaSoundID.scifiLaser);
        using var lease = ListPool<Entity>.Rent(out var detected);
        detector.DetectEntities(entity, detected);
        // Read here only, so the flag has to be on the entity before Init runs.
        var ultimate = entity.GetBehaviourField(PROP_ULTIMATE);
        var first = true;
        foreach (var target in detected)
        {
            // An ordinary laser skips bosses and targets that cannot be deactivated; the ultimate
            // one takes everything detected.
            if (!ultimate && (!target.CanDeactive() || target.Type == EntityTypes.BOSS))
                continue;
            target.InflictPetrified(Ticks.FromSeconds(PETRIFY_DURATION_SECONDS), new EntitySourceReference(entity));
            target.SpawnWithParams(VanillaEffectID.smokeCluster, target.GetCenter())?.SetTint(smokeTint);
            // Plays the sounds once per laser, at the first target really petrified, since skipped
            // targets never reach this point.
            if (first)
            {
                target.PlaySound(VanillaSoundID.giantSpike);
                target.PlaySound(VanillaSoundID.petrified);
            }
            first = false;
        }
    }
}
