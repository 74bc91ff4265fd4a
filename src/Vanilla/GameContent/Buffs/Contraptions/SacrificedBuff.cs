namespace Lumo.Vanilla.GameContent.Buffs.Contraptions;

/// <summary>Spins upwards and burns away.</summary>
[AutoBuffDefinition(VanillaBuffNames.Contraption.sacrificed)]
public class SacrificedBuff : BuffDefinition
{
    public static readonly VanillaBuffPropertyMeta<int> PROP_TIME = new("Time");
    public static readonly VanillaBuffPropertyMeta<Vector3> PROP_LIGHT_RANGE = new("LightRange");

    private const int TIME = 30;

    public SacrificedBuff(string nsp, string name) : base(nsp, name)
    {
        AddModifier(new FloatModifier(EngineEntityProps.GRAVITY, NumberOperator.Set, -0.5f, Priorities.LATE));
        AddModifier(new Vector3Modifier(LogicEntityProps.LIGHT_RANGE, NumberOperator.Multiply, PROP_LIGHT_RANGE, 0));
        AddModifier(new BooleanModifier(VanillaEntityProps.AI_FROZEN, true, 0));
    }

    public override void PostUpdate(Buff buff)
    {
        base.PostUpdate(buff);
        var time = buff.GetProperty(PROP_TIME) + 1;
        var burnt = time / (float)TIME;
        buff.SetProperty(PROP_TIME, time);
        buff.SetProperty(PROP_LIGHT_RANGE, Vector3.One * (1 - burnt));
        if (buff.GetEntity() is not { } entity)
            return;
        entity.RenderRotation += new Vector3(0, 0, time);
        entity.SetShaderFloat(ShaderProperties.BURN_VALUE, burnt);
        entity.ApplyShaderProperties();
        if (time >= TIME)
            entity.Remove();
    }
}
