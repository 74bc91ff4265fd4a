/*
 * Evoking pushes the entity upward at LEAP_SPEED on top of its present velocity and adds
 * ElasticCloudEvocationBuff.
 */
namespace Lumo.Vanilla.GameContent.Contraptions.Chapter5;

/// <summary>It leaps, and lands on everybody.</summary>
[AutoEntityBehaviourDefinition("elastic_cloud/evocation")]
public class ElasticCloud_Evocation(string nsp, string name) : ContraptionEvokeBehaviour(nsp, name)
{
    private const float LEAP_SPEED = 30;

    /// <summary>
    /// The buff also serves as a lock, so no second leap can start while it is on the entity.
    /// </summary>
    public override bool CanEvoke(Entity entity) => !entity.HasBuff<ElasticCloudEvocationBuff>() && base.CanEvoke(entity);

    public override void Evoke(Entity entity)
    {
        base.Evoke(entity);
        entity.Velocity += Vector3.Up * LEAP_SPEED;
        entity.AddBuff<ElasticCloudEvocationBuff>();
    }
}
