/*
 * Switches on UPDATE_BEFORE_GAME for its target while a timer of 32 lasts; the constructor hands
 * that timer's property and length to the base class, which does the timing.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Entities;

/// <summary>May act for a moment before the battle begins.</summary>
[AutoBuffDefinition(VanillaBuffNames.Entity.temporaryUpdateBeforeGame)]
public class TemporaryUpdateBeforeGameBuff : TimerBuffDefinition
{
    public static readonly VanillaBuffPropertyMeta<FrameTimer> PROP_TIMER = new("Timer");

    private const int TIME = 32;

    public TemporaryUpdateBeforeGameBuff(string nsp, string name) : base(nsp, name, PROP_TIMER, TIME) =>
        AddModifier(new BooleanModifier(LogicEntityProps.UPDATE_BEFORE_GAME, true, 0));
}
