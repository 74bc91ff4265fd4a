namespace Lumo.Vanilla.GameContent.Effects;

[AutoEntityBehaviourDefinition(VanillaEffectNames.amethystPylonLaser)]
public class AmethystPylonLaser(string nsp, string name) : EntityBehaviourDefinition(nsp, name)
{
    private static readonly Detector detector = new CollisionDetector(true);
    private readonly List<Entity> detected = [];

    public override void Init(Entity entity)
    {
        base.Init(entity);
        entity.PlaySound(VanillaSoundID.lightbeam);
        detected.Clear();
        detector.DetectEntities(entity, detected);
        var effects = new DamageEffectList(entity.GetDamageEffects() ?? []);
        foreach (var target in detected.ToArray())
            target.TakeDamage(entity.GetDamage(), effects, entity);
    }
}
