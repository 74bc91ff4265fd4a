namespace Lumo.Engine.Modifiers;

/// <summary>Modifies the maximum health of an armor, which keeps its health in proportion.</summary>
public class ArmorMaxHealthModifier : FloatModifier
{
    public ArmorMaxHealthModifier(NumberOperator op, float constValue, int priority) : base(EngineArmorProps.MAX_HEALTH, op, constValue, priority)
    {
    }

    public ArmorMaxHealthModifier(NumberOperator op, PropertyKey<float> buffPropertyName, int priority)
        : base(EngineArmorProps.MAX_HEALTH, op, buffPropertyName, priority)
    {
    }
}
