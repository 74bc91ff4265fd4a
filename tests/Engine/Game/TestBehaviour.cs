/*
 * Forwards each overridden hook to a delegate that a test can set at any time, even after the
 * level is made. A hook whose delegate is null does nothing, so a test sets just those it needs.
 */
namespace Lumo.Engine.Tests.Game;

/// <summary>A behaviour whose hooks are given by the test.</summary>
public class TestBehaviour(string name) : EntityBehaviourDefinition("test", name)
{
    public Action<Entity>? InitAction { get; set; }
    public Action<Entity>? UpdateAction { get; set; }
    public Action<Entity>? RemoveAction { get; set; }
    /// <summary>
    /// Receives the CallbackResult so that a test can influence the outcome; the DeathInfo is not
    /// passed on.
    /// </summary>
    public Action<Entity, CallbackResult>? PreDeathAction { get; set; }
    public Action<Entity>? DeathAction { get; set; }
    public Action<EntityCollision, CallbackResult>? PreCollisionAction { get; set; }
    /// <summary>
    /// The int is the collision state, handed over unchanged.
    /// </summary>
    public Action<EntityCollision, int>? PostCollisionAction { get; set; }

    public override void Init(Entity entity) => InitAction?.Invoke(entity);
    public override void Update(Entity entity) => UpdateAction?.Invoke(entity);
    public override void PostRemove(Entity entity) => RemoveAction?.Invoke(entity);
    public override void PreDeath(Entity entity, DeathInfo deathInfo, CallbackResult result) => PreDeathAction?.Invoke(entity, result);
    public override void PostDeath(Entity entity, DeathInfo deathInfo) => DeathAction?.Invoke(entity);
    public override void PreCollision(EntityCollision collision, CallbackResult result) => PreCollisionAction?.Invoke(collision, result);
    public override void PostCollision(EntityCollision collision, int state) => PostCollisionAction?.Invoke(collision, state);
}
