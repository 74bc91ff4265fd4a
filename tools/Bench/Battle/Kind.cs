namespace Lumo.Bench.Battle;

/// <summary>A kind of entity that is all in its behaviours.</summary>
internal sealed class Kind : EntityDefinition
{
    public const int DEFENDERS = 1, ATTACKERS = 2;

    public Kind(string name, int type, Vector3 size, params NamespaceID[] behaviours) : base(BattleScene.NAMESPACE, name)
    {
        Type = type;
        SetProperty(EngineEntityProps.SIZE, size);
        SetProperty(EngineEntityProps.SCALE, Vector3.One);
        SetProperty(EngineEntityProps.BOUNDS_PIVOT, new Vector3(0.5f, 0, 0.5f));
        SetProperty(EngineEntityProps.MAX_HEALTH, 300f);
        SetProperty(EngineEntityProps.TINT, Color.White);
        SetProperty(EngineEntityProps.FACTION, type == EntityTypes.ENEMY ? ATTACKERS : DEFENDERS);
        foreach (var behaviour in behaviours)
            AddBehaviourID(behaviour);
    }

    public override int Type { get; }
}
