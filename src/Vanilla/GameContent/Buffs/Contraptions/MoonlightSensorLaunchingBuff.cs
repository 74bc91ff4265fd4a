/*
 * Slows production to 0.625 of its speed, with no timer, so the slowdown lasts until the buff is
 * removed.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Contraptions;

/// <summary>Still warming up.</summary>
[AutoBuffDefinition(VanillaBuffNames.Contraption.moonlightSensorLaunching)]
public class MoonlightSensorLaunchingBuff : BuffDefinition
{
    public MoonlightSensorLaunchingBuff(string nsp, string name) : base(nsp, name) =>
        AddModifier(new FloatModifier(VanillaEntityProps.PRODUCE_SPEED, NumberOperator.Multiply, 0.625f, 0));
}
