namespace Lumo.Vanilla.GameContent.Buffs.Enemies;

/// <summary>Sinks down the beam and grows on the way.</summary>
[AutoBuffDefinition(VanillaBuffNames.Enemy.summonedByUFO)]
public class SummonedByUFOBuff : BuffDefinition
{
    public const int TIMEOUT = 30;

    public static readonly VanillaBuffPropertyMeta<FrameTimer> PROP_TIMER = new("timer");
    public static readonly VanillaBuffPropertyMeta<Vector3> PROP_SCALE = new("scale");

    private const float FALL_RESISTANCE = 10000;
    private const float SINK_SPEED = -5;

    public SummonedByUFOBuff(string nsp, string name) : base(nsp, name)
    {
        AddModifier(new FloatModifier(VanillaEntityProps.FALL_RESISTANCE, NumberOperator.Add, FALL_RESISTANCE, 0));
        AddModifier(new FloatModifier(EngineEntityProps.GRAVITY, NumberOperator.Multiply, 0, 0));
        AddModifier(new Vector3Modifier(EngineEntityProps.DISPLAY_SCALE, NumberOperator.Multiply, PROP_SCALE, 0));
        AddModifier(new Vector3Modifier(LogicEntityProps.SHADOW_SCALE, NumberOperator.Multiply, PROP_SCALE, 0));
        AddModifier(new Vector3Modifier(EngineEntityProps.SCALE, NumberOperator.Multiply, PROP_SCALE, 0));
        AddModifier(new BooleanModifier(VanillaEntityProps.AI_FROZEN, true, 0));
        AddModifier(new BooleanModifier(EngineEntityProps.INVINCIBLE, true, 0));
        AddModifier(new IntModifier(EngineEntityProps.COLLISION_DETECTION, IntegerOperator.BitOr, EntityCollisionHelper.DETECTION_NO_COLLISION, 0));
    }

    public override void PostAdd(Buff buff)
    {
        base.PostAdd(buff);
        buff.SetProperty(PROP_TIMER, new FrameTimer(TIMEOUT));
    }

    public override void PostUpdate(Buff buff)
    {
        base.PostUpdate(buff);
        if (buff.GetEntity() is { } entity)
            entity.Velocity = entity.Velocity with { Y = SINK_SPEED };
        var timer = buff.GetProperty(PROP_TIMER);
        if (timer?.RunToExpired() == false)
        {
            buff.SetProperty(PROP_SCALE, Vector3.One * timer.GetPassedPercentage());
            return;
        }

        buff.SetProperty(PROP_SCALE, Vector3.One);
        buff.Remove();
    }
}
