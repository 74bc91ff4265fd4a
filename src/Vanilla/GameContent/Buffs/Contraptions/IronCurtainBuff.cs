/*
 * Makes its bearer invincible for 150 frames, with a pulsing red tint and a glow. The base class
 * counts down, and Update derives the tint from the time left.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Contraptions;

/// <summary>Red iron: nothing hurts it for five seconds.</summary>
[AutoBuffDefinition(VanillaBuffNames.Contraption.ironCurtain)]
public class IronCurtainBuff : CountdownBuffDefinition
{
    public static readonly VanillaBuffPropertyMeta<int> PROP_TIMEOUT = new("Timeout");
    public static readonly VanillaBuffPropertyMeta<Color> PROP_TINT = new("Tint");

    internal const int TIME = 150;

    private const float PULSE_TIME = 15;

    public IronCurtainBuff(string nsp, string name) : base(nsp, name, PROP_TIMEOUT, TIME)
    {
        AddModifier(new BooleanModifier(EngineEntityProps.INVINCIBLE, true, 0));
        AddModifier(ColorModifier.Multiply(EngineEntityProps.TINT, PROP_TINT, 0));
        // Glowing iron, or blue machines would turn black.
        AddModifier(new ColorModifier(EngineEntityProps.COLOR_OFFSET, new Color(0.9f, 0.15f, 0.1f, 0.4f), 0));
    }

    protected override void Update(Buff buff, int remaining)
    {
        // Red swings between 0.25 and 0.75, once in 15 frames. At 150 left the cosine has made ten
        // full turns, so it starts at 0.75. Green and blue are multiplied away.
        buff.SetProperty(PROP_TINT, new Color(0.25f * MathF.Cos(remaining / PULSE_TIME * MathF.Tau) + 0.5f, 0, 0));
        base.Update(buff, remaining);
    }
}
