/*
 * Drives a cart towards the pointer within the bounds of its parent, which serves as the rail.
 * Update turns the pointer's screen position into a target while the game runs, and FollowPointer
 * limits that target and sets the velocity. Without a pointer the last target stays in the field
 * and is still followed.
 */
namespace Lumo.Vanilla.GameContent.Effects;

/// <summary>Rolls to where the player points, as far as its rail goes.</summary>
[AutoEntityBehaviourDefinition(VanillaEffectNames.minecartRideable)]
public class MinecartRideable : EntityBehaviourDefinition
{
    public const float VELOCITY_DAMP = 0.1f;
    public static readonly VanillaEntityPropertyMeta<Vector3> PROP_TARGET_POSITION = new("target_position");

    private const float NEAR_DISTANCE = 24;

    public MinecartRideable(string nsp, string name) : base(nsp, name) => AddTrigger(LogicLevelCallbacks.POST_PAUSE, PostPause);

    public override void Init(Entity entity)
    {
        base.Init(entity);
        SetTargetPosition(entity, entity.Position);
    }

    public override void Update(Entity entity)
    {
        base.Update(entity);
        if (Global.Input.TryGetPointerScreenPosition(out var screenPosition) && entity.Level.IsGameRunning())
            SetTargetPosition(entity, entity.Level.ScreenToLawnPositionByRelativeY(screenPosition, 0));
        if (entity.Parent is { } rail && rail.ExistsAndAlive())
            FollowPointer(entity, rail, GetTargetPosition(entity));
    }

    public static void FollowPointer(Entity cart, Entity parent, Vector3 target)
    {
        // The limits are drawn in by the cart's extents, so that its edges stay on the rail and
        // not just its centre.
        var (rail, extents) = (parent.GetBounds(), cart.GetBounds().Extents);
        var goal = new Vector3(
            ClampOrCenter(target.X, rail.Min.X + extents.X, rail.Max.X - extents.X, parent.Position.X),
            target.Y,
            ClampOrCenter(target.Z, rail.Min.Z + extents.Z, rail.Max.Z - extents.Z, parent.Position.Z));
        var way = goal - cart.Position;
        // Speed is a tenth of the distance beyond 24: at 124 away it is 10, and within 24 the cart
        // stands still.
        cart.Velocity = way.Normalized * (MathF.Max(way.Magnitude - NEAR_DISTANCE, 0) * VELOCITY_DAMP);
    }

    /// <summary>
    /// Math.Clamp throws when min is above max, which happens on a rail shorter than the cart; the
    /// rail's centre is used then.
    /// </summary>
    private static float ClampOrCenter(float value, float min, float max, float center) => min < max ? Math.Clamp(value, min, max) : center;

    private void PostPause(LevelCallbackParams param, CallbackResult result)
    {
        foreach (var cart in param.level.FindEntities(entity => entity.HasBehaviour(this)))
        {
            cart.Velocity = Vector3.Zero;
            // The target is reset along with the velocity, or the next Update without a pointer
            // would send the cart off to the old one.
            SetTargetPosition(cart, cart.Position);
        }
    }

    public static Vector3 GetTargetPosition(Entity entity) => entity.GetBehaviourField(PROP_TARGET_POSITION);
    public static void SetTargetPosition(Entity entity, Vector3 value) => entity.SetBehaviourField(PROP_TARGET_POSITION, value);
}
