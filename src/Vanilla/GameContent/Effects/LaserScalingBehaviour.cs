/*
 * Narrows a beam by multiplying the Y of its display scale with the share of its life that is
 * left, through a modifier that reads the field Update writes.
 */
namespace Lumo.Vanilla.GameContent.Effects;

/// <summary>A beam that thins out over its life.</summary>
[AutoEntityBehaviourDefinition("effect_laser_scaling")]
public class LaserScalingBehaviour : EntityBehaviourDefinition
{
    public static readonly VanillaEntityPropertyMeta<Vector3> PROP_SCALE_MULTIPLIER = new("scale_multiplier");

    public LaserScalingBehaviour(string nsp, string name) : base(nsp, name) =>
        AddModifier(new Vector3Modifier(EngineEntityProps.DISPLAY_SCALE, NumberOperator.Multiply, PROP_SCALE_MULTIPLIER, 0));

    public override void Update(Entity entity)
    {
        base.Update(entity);
        // With 15 of 60 ticks left Y is scaled by 0.25; without a maximum timeout the factor is 0.
        var rest = entity.GetMaxTimeout() is > 0 and var max ? entity.Timeout / (float)max : 0;
        entity.SetBehaviourField(PROP_SCALE_MULTIPLIER, new Vector3(1, rest, 1));
    }
}
