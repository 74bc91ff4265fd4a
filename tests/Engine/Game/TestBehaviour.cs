namespace Lumo.Engine.Tests.Game;

/// <summary>A behaviour whose hooks are given by the test.</summary>
public class TestBehaviour(string name) : EntityBehaviourDefinition("test", name)
{
    public Action<Entity>? InitAction { get; set; }
    public Action<Entity>? UpdateAction { get; set; }
    public Action<Entity>? RemoveAction { get; set; }

    public override void Init(Entity entity) => InitAction?.Invoke(entity);
    public override void Update(Entity entity) => UpdateAction?.Invoke(entity);
    public override void PostRemove(Entity entity) => RemoveAction?.Invoke(entity);
}
