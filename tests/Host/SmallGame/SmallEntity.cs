namespace Lumo.Host.SmallGame;

/// <summary>A kind of entity with 100 health and a body of 40 on each side.</summary>
public class SmallEntity : MetaEntityDefinition
{
    public SmallEntity(int type, string name, params EntityBehaviourDefinition[] behaviours) : base(type, GameSetup.NAMESPACE, name)
    {
        foreach (var behaviour in behaviours)
            AddBehaviourID(behaviour.GetID());
        SetProperty(EngineEntityProps.MAX_HEALTH, 100f);
        SetProperty(EngineEntityProps.SIZE, new Vector3(40, 40, 40));
        SetProperty(EngineEntityProps.SCALE, Vector3.One);
        SetProperty(EngineEntityProps.BOUNDS_PIVOT, new Vector3(0.5f, 0, 0.5f));
        SetProperty(EngineEntityProps.FACTION, type == EntityTypes.ENEMY ? 1 : 0);
        SetProperty(EngineEntityProps.PLACEMENT, FreeCellPlacement.ID);
    }
}
