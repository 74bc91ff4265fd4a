namespace Lumo.Vanilla.GameContent.Buffs.Enemies;

/// <summary>Makes its bearer larger or smaller: body, picture and shadow.</summary>
public abstract class SizeBuff : BuffDefinition
{
    protected SizeBuff(string nsp, string name, float factor) : base(nsp, name)
    {
        var scale = Vector3.One * factor;
        AddModifier(new Vector3Modifier(EngineEntityProps.SCALE, NumberOperator.Multiply, scale, 0));
        AddModifier(new Vector3Modifier(EngineEntityProps.DISPLAY_SCALE, NumberOperator.Multiply, scale, 0));
        AddModifier(new Vector3Modifier(LogicEntityProps.SHADOW_SCALE, NumberOperator.Multiply, scale, 0));
    }

    /// <summary>A helmet put on later changes with its bearer.</summary>
    protected static void ResizeArmor<T>(Buff buff) where T : BuffDefinition
    {
        if (buff.GetEntity()?.GetMainArmor() is { } armor && !armor.HasBuff<T>())
            armor.AddBuff<T>();
    }
}
