/*
 * Adds a random change to a stored acceleration on each update, then adds that acceleration to the
 * velocity, so the drift builds on earlier draws.
 */
namespace Lumo.Vanilla.GameContent.Behaviours;

/// <summary>Drifts about, pushed by a wind that changes at random.</summary>
[AutoEntityBehaviourDefinition("random_change_velocity")]
public class RandomChangeVelocityBehaviour(string nsp, string name) : EntityBehaviourDefinition(nsp, name)
{
    public static readonly VanillaEntityPropertyMeta<Vector3> PROP_ACCELERATION = new("acceleration");
    public static readonly VanillaEntityPropertyMeta<Vector3> PROP_ACCELERATION_MAX = new("acceleration_max", Vector3.One * 0.01f);
    public static readonly VanillaEntityPropertyMeta<Vector3> PROP_ACCELERATION_MIN = new("acceleration_min", Vector3.One * -0.01f);

    public override void Update(Entity entity)
    {
        base.Update(entity);
        var max = entity.GetBehaviourField(PROP_ACCELERATION_MAX);
        var min = entity.GetBehaviourField(PROP_ACCELERATION_MIN);
        // Three separate draws, so the axes vary independently; their number and order shape what
        // the entity's RNG yields next.
        var x = entity.RNG.NextFloat();
        var y = entity.RNG.NextFloat();
        var z = entity.RNG.NextFloat();
        // The bounds limit this change, not the summed acceleration. With the defaults a draw of
        // 0.75 gives -0.01 + 0.02 * 0.75 = 0.005.
        var change = new Vector3(min.X + (max.X - min.X) * x, min.Y + (max.Y - min.Y) * y, min.Z + (max.Z - min.Z) * z);
        var acceleration = entity.GetBehaviourField(PROP_ACCELERATION) + change;
        entity.SetBehaviourField(PROP_ACCELERATION, acceleration);
        entity.Velocity += acceleration;
    }
}
