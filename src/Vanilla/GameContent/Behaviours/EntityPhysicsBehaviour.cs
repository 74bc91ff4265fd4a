/*
 * Scales the entity's friction by a factor of 1 on the ground and 0.1 in the air, refreshed at
 * Init and on each update.
 */
namespace Lumo.Vanilla.GameContent.Behaviours;

/// <summary>In the air little slows it down.</summary>
[AutoEntityBehaviourDefinition("entity_physics")]
public class EntityPhysicsBehaviour : EntityBehaviourDefinition
{
    public static readonly VanillaEntityPropertyMeta<float> PROP_FRICTION = new("friction");

    private const float AIR_FRICTION = 0.1f;

    /// <summary>
    /// The modifier only reads the field, so the scaling is as recent as the last UpdateFriction.
    /// </summary>
    public EntityPhysicsBehaviour(string nsp, string name) : base(nsp, name) =>
        AddModifier(new FloatModifier(EngineEntityProps.FRICTION, NumberOperator.Multiply, PROP_FRICTION, 0));

    public override void Init(Entity entity)
    {
        base.Init(entity);
        UpdateFriction(entity);
    }

    public override void Update(Entity entity)
    {
        base.Update(entity);
        UpdateFriction(entity);
    }

    /// <summary>
    /// An entity that keeps ground friction stays at 1 in the air. For others a friction of 0.2
    /// becomes 0.02 there.
    /// </summary>
    private static void UpdateFriction(Entity entity) =>
        entity.SetBehaviourField(PROP_FRICTION, entity.IsOnGround || entity.KeepGroundFriction() ? 1 : AIR_FRICTION);
}
