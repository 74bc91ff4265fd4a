/*
 * Makes its bearer invincible and free of collisions while a counter on the buff shrinks the
 * shadow to nothing.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Bosses;

/// <summary>Slips away into a gap, and her shadow with her.</summary>
[AutoBuffDefinition(VanillaBuffNames.Boss.dazizGap)]
public class DazizGapBuff : UntouchableBuff
{
    public static readonly VanillaBuffPropertyMeta<int> PROP_TIME = new("Time");
    public static readonly VanillaBuffPropertyMeta<Vector3> PROP_SHADOW_SCALE = new("ShadowScale");

    private const int MAX_TIME = 40;
    private const float SHADOW_TIME = 20;

    public DazizGapBuff(string nsp, string name) : base(nsp, name, Priorities.LATE)
    {
        AddModifier(new BooleanModifier(EngineEntityProps.INVINCIBLE, true, 0));
        // Reads the factor from the property, so PostUpdate only has to write a new value there.
        AddModifier(new Vector3Modifier(LogicEntityProps.SHADOW_SCALE, NumberOperator.Multiply, PROP_SHADOW_SCALE, 0));
    }

    public override void PostUpdate(Buff buff)
    {
        base.PostUpdate(buff);
        var time = Math.Min(buff.GetProperty(PROP_TIME) + 1, MAX_TIME);
        buff.SetProperty(PROP_TIME, time);
        // Float division gives 0.75 at time 5 and 0 at 20; the clamp keeps times 21 to 40 from
        // turning negative.
        buff.SetProperty(PROP_SHADOW_SCALE, Vector3.One * Math.Clamp(1 - time / SHADOW_TIME, 0, 1));
    }
}
