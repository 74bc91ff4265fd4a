/*
 * Lowers the quality of the level's music and graphics while a timer of 900 lasts; the base class
 * runs that timer from the property and length given to it.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Levels;

/// <summary>Looks and sounds like long ago.</summary>
[AutoBuffDefinition(VanillaBuffNames.Level.ancientEgypt)]
public class AncientEgyptBuff : TimerBuffDefinition
{
    public const int MAX_TIMEOUT = 900;

    public static readonly VanillaBuffPropertyMeta<FrameTimer> PROP_TIMER = new("Timer");

    public AncientEgyptBuff(string nsp, string name) : base(nsp, name, PROP_TIMER, MAX_TIMEOUT)
    {
        AddModifier(new BooleanModifier(LogicLevelProps.MUSIC_LOW_QUALITY, true, 0));
        AddModifier(new BooleanModifier(LogicLevelProps.GRAPHICS_DOWNGRADE, true, 0));
    }
}
