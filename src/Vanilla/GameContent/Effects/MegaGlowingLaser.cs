/*
 * Does its work once, at Init: the entities its detector finds are made to glow for 30 seconds and
 * take damage if the laser has any. Nothing is detected later, so whoever enters the beam
 * afterwards is left alone by this behaviour.
 */
namespace Lumo.Vanilla.GameContent.Effects;

[AutoEntityBehaviourDefinition(VanillaEffectNames.megaGlowingLaser)]
public class MegaGlowingLaser(string nsp, string name) : EntityBehaviourDefinition(nsp, name)
{
    public const float GLOWING_DURATION_SECONDS = 30;

    private static readonly Detector detector = new CollisionDetector(true);
    private static readonly DamageEffectList lightEffects = new(
        VanillaDamageEffects.LIGHT, VanillaDamageEffects.MUTE, VanillaDamageEffects.DAMAGE_BODY_AFTER_ARMOR_BROKEN);

    public override void Init(Entity entity)
    {
        base.Init(entity);
        entity.PlaySound(VanillaSoundID.scifiLaser);
        using var lease = ListPool<Entity>.Rent(out var detected);
        detector.DetectEntities(entity, detected);
        foreach (var target in detected)
        {
            target.InflictGlowing(Ticks.FromSeconds(GLOWING_DURATION_SECONDS), new EntitySourceReference(entity));
            // A laser with zero damage only makes its targets glow.
            if (entity.GetDamage() > 0)
                target.TakeDamage(entity.GetDamage(), lightEffects, entity);
        }
    }
}
