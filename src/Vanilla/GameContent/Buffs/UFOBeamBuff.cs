namespace Lumo.Vanilla.GameContent.Buffs;

/// <summary>Whoever hangs in a flying saucer's beam floats, does nothing, cannot be hurt, and is as large as its scale says.</summary>
public abstract class UFOBeamBuff : BuffDefinition
{
    private const float FALL_RESISTANCE = 10000;

    protected UFOBeamBuff(string nsp, string name, VanillaBuffPropertyMeta<Vector3> scale) : base(nsp, name)
    {
        AddModifier(new FloatModifier(VanillaEntityProps.FALL_RESISTANCE, NumberOperator.Add, FALL_RESISTANCE, 0));
        AddModifier(new FloatModifier(EngineEntityProps.GRAVITY, NumberOperator.Multiply, 0, 0));
        AddModifier(new Vector3Modifier(EngineEntityProps.DISPLAY_SCALE, NumberOperator.Multiply, scale, 0));
        AddModifier(new Vector3Modifier(LogicEntityProps.SHADOW_SCALE, NumberOperator.Multiply, scale, 0));
        AddModifier(new Vector3Modifier(EngineEntityProps.SCALE, NumberOperator.Multiply, scale, 0));
        AddModifier(new BooleanModifier(VanillaEntityProps.AI_FROZEN, true, 0));
        AddModifier(new BooleanModifier(EngineEntityProps.INVINCIBLE, true, 0));
        AddModifier(new IntModifier(EngineEntityProps.COLLISION_DETECTION, IntegerOperator.BitOr, EntityCollisionHelper.DETECTION_NO_COLLISION, 0));
    }
}
