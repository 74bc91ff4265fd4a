namespace Lumo.Engine.Modifiers;

/// <summary>Modifies the maximum health of an entity, which keeps its health in proportion.</summary>
public class MaxHealthModifier : FloatModifier
{
    public MaxHealthModifier(NumberOperator op, float constValue, int priority) : base(EngineEntityProps.MAX_HEALTH, op, constValue, priority)
    {
    }

    public MaxHealthModifier(NumberOperator op, PropertyKey<float> buffPropertyName, int priority)
        : base(EngineEntityProps.MAX_HEALTH, op, buffPropertyName, priority)
    {
    }
}
