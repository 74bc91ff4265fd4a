/*
 * Defines an entity kind in the test namespace from a name, a type and behaviours.
 */
namespace Lumo.Engine.Tests.Game;

/// <summary>A kind of entity with 100 health and a body of 40 on each side.</summary>
public class TestEntity : EntityDefinition
{
    public TestEntity(string name, int type, params EntityBehaviourDefinition[] behaviours) : base("test", name)
    {
        Type = type;
        Behaviours = behaviours;
        // The definition refers to behaviours by identifier; TestGame registers the objects
        // themselves from Behaviours.
        foreach (var behaviour in behaviours)
            AddBehaviourID(behaviour.GetID());
        SetProperty(EngineEntityProps.MAX_HEALTH, 100f);
        SetProperty(EngineEntityProps.SIZE, new Vector3(40, 40, 40));
        SetProperty(EngineEntityProps.SCALE, Vector3.One);
        // Centres the body on x and z and starts it at the entity's height.
        SetProperty(EngineEntityProps.BOUNDS_PIVOT, new Vector3(0.5f, 0, 0.5f));
    }

    public override int Type { get; }
    public EntityBehaviourDefinition[] Behaviours { get; }
}
